import { text, type Answer } from './http'
import { iconOf } from './pictures/icon'
import { pictureOf } from './pictures/picture'

const forever = 'public, max-age=31536000, immutable'

/** Pictures, icons and style sheets of any path, whichever host is asked for them. */
export async function assetOf(path: string): Promise<Answer | undefined> {
  if (/\.svg$/i.test(path)) {
    return { headers: { 'content-type': 'image/svg+xml', 'cache-control': forever }, body: iconOf(path) }
  }
  if (/\.(jpe?g|png|webp)$/i.test(path)) {
    const { body, type } = await pictureOf(path)
    return { headers: { 'content-type': type, 'cache-control': forever }, body }
  }
  if (/\.css$/i.test(path)) return text('/* The player keeps its own look. */', 'text/css')
  return undefined
}
