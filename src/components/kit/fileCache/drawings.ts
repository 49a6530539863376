import { parse, type JsxAST } from 'react-native-svg'
import { CacheEntry } from './CacheEntry'
import { CacheManager } from './CacheManager'

/** What was drawn since the app was opened: the next screen shows the same logo at once. */
export const knownDrawings = new Map<string, JsxAST>()

/** Each number fits in one way only, so that a long path with a fault is not tried in all others. */
const NUMBER = String.raw`[+-]?(?=\.?\d)(?:\d+(?![\d.])|\d*\.\d*(?!\d))(?:e(?:-\d+|\+?\d)(?!\d)|(?!e))\s*(?:,\s*)?`
const FLAG = String.raw`[01],?\s*`
const numbers = (count: number) => `(?:${NUMBER}){${count}}`
const steps = (letters: string, values: string) => String.raw`[${letters}]\s*(?:${values})+`

/** The steps of a path that have all their numbers. */
const STEPS = new RegExp(
  [
    'z',
    steps('hv', numbers(1)),
    steps('mlt', numbers(2)),
    steps('sq', numbers(4)),
    steps('c', numbers(6)),
    steps('a', numbers(3) + FLAG + FLAG + numbers(2)),
  ].join('|'),
  'gi',
)

/** A path that the phone cannot read would end the app. */
const hasSoundPaths = (text: string) =>
  [...text.matchAll(/\s(d|points)=["']([^"']+)/g)].every(([, name, data = '']) => {
    const path = name === 'd' ? data : `M${data}`
    return /^\s*(m|$)/i.test(path) && path.replace(STEPS, '').trim() === ''
  })

/** A Wi-Fi that wants a sign-in answers with its page, whatever is asked for; and an answer may break off. */
function isDrawing(text: string): boolean {
  try {
    return parse(text)?.tag === 'svg' && text.includes('</svg>') && hasSoundPaths(text)
  } catch {
    return false
  }
}

/** The vector picture at the address. Without a network an old one is better than none. */
export async function loadDrawing(url: string): Promise<JsxAST | null> {
  const text = await CacheManager.get(url, undefined, isDrawing)
    .then((file) => file.getData())
    .catch((error: unknown) =>
      new CacheEntry(CacheManager.getFilePath(url), true).getData().catch(() => Promise.reject(error)),
    )
  const drawing = parse(text)
  if (drawing) knownDrawings.set(url, drawing)
  return drawing
}
