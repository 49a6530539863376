import { parse, type JsxAST } from 'react-native-svg'
import { CacheEntry } from './CacheEntry'
import { CacheManager } from './CacheManager'

/** What was drawn since the app was opened: the next screen shows the same logo at once. */
export const knownDrawings = new Map<string, JsxAST>()

/** A Wi-Fi that wants a sign-in answers with its page, whatever is asked for; and an answer may break off. */
function isDrawing(text: string): boolean {
  try {
    return parse(text)?.tag === 'svg' && text.trimEnd().endsWith('</svg>')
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
