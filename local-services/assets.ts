/*
 * Chooses the response by the path alone, mostly by its extension, and gets the content from
 * helper modules. A path that matches no pattern here goes to `mediaOf`, whose answer may be
 * undefined.
 */
import { json, text, type ServiceResponse } from './http'
import { mediaOf } from './media'
import { pdfOf } from './pdf'
import { iconOf } from './pictures/icon'
import { getImage } from './pictures/picture'
import { swipeAnimation } from './pictures/swipeAnimation'

/**
 * 31,536,000 seconds are 365 days. Browsers don't ask again in that time, so a changed picture
 * needs a new path.
 */
const immutableCacheControl = 'public, max-age=31536000, immutable'

/** Serves images, icons, style sheets, documents, videos and recordings for any host and path. */
export async function assetOf(path: string): Promise<ServiceResponse | undefined> {
  if (/\.svg$/i.test(path)) {
    return {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': immutableCacheControl },
      body: iconOf(path),
    }
  }
  if (/\.(jpe?g|png|webp)$/i.test(path)) {
    // The type comes with the picture, not from the extension in the path.
    const { body, type } = await getImage(path)
    return { headers: { 'content-type': type, 'cache-control': immutableCacheControl }, body }
  }
  if (/\.css$/i.test(path)) return text('/* The player keeps its own look. */', 'text/css')
  if (/\.pdf$/i.test(path)) {
    // Every PDF path returns this same agenda.
    const body = pdfOf([
      'City of Port Alden',
      'Agenda',
      '1. Homes on the cannery site',
      '2. Winter shelter',
      '3. Leaf blowers',
    ])
    return { headers: { 'content-type': 'application/pdf' }, body }
  }
  if (path.endsWith('/swipe_animation.json')) return json(swipeAnimation)
  return mediaOf(path)
}
