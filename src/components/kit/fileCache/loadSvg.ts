import { parse, type JsxAST } from 'react-native-svg'
import { CacheEntry } from './CacheEntry'
import { CacheManager } from './CacheManager'

/** SVG images that have loaded since the app started, by URL. Other screens show these images without a delay. */
export const loadedSvgs = new Map<string, JsxAST>()

/** Matches each number in exactly one way. Otherwise a long path with an error would cause excessive backtracking. */
const NUMBER = String.raw`[+-]?(?=\.?\d)(?:\d+(?![\d.])|\d*\.\d*(?!\d))(?:e(?:-\d+|\+?\d)(?!\d)|(?!e))\s*(?:,\s*)?`
const FLAG = String.raw`[01],?\s*`
const numbers = (count: number) => `(?:${NUMBER}){${count}}`
const steps = (letters: string, values: string) => String.raw`[${letters}]\s*(?:${values})+`

/**
 * Matches path commands that have all their numbers. `hasValidPaths` removes these commands from a path. If anything is
 * left, the path is invalid.
 */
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

/** Checks paths and polygons, because an invalid path crashes the app on Android. */
const hasValidPaths = (text: string) =>
  [...text.matchAll(/\s(d|points)=["']([^"']+)/g)].every(([, name, data = '']) => {
    const path = name === 'd' ? data : `M${data}`
    return /^\s*(m|$)/i.test(path) && path.replace(STEPS, '').trim() === ''
  })

/** Rejects the sign-in page that a public Wi-Fi returns for any URL, and incomplete responses. */
function isValidSvg(text: string): boolean {
  try {
    return parse(text)?.tag === 'svg' && text.includes('</svg>') && hasValidPaths(text)
  } catch {
    return false
  }
}

/** Loads an SVG image. If the download fails, returns an outdated file from the cache, if there is one. */
export async function loadSvg(url: string): Promise<JsxAST | null> {
  const text = await CacheManager.get(url, undefined, isValidSvg)
    .then((file) => file.getData())
    .catch((error: unknown) =>
      new CacheEntry(CacheManager.getFilePath(url), true).getData().catch(() => Promise.reject(error)),
    )
  const drawing = parse(text)
  if (drawing) loadedSvgs.set(url, drawing)
  return drawing
}
