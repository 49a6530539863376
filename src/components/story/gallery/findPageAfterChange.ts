import { isAd, type GalleryMediaItem } from './GalleryMediaItem'

/**
 * Returns the page to select after the gallery has changed: the same image or, if it was removed, the last image up to
 * the same position.
 */
export function findPageAfterChange(
  index: number,
  before: GalleryMediaItem[],
  now: GalleryMediaItem[],
): number {
  const seen = before[index]
  const isSeen = (page?: GalleryMediaItem) =>
    !!seen && !isAd(seen) && !!page && !isAd(page) && page.filename === seen.filename
  const place = isSeen(now[index]) ? index : now.findIndex(isSeen)
  if (place >= 0) return place
  // Rotating the device changes the URLs of all images. If the number of pages is the same, assume a rotation, and stay
  // on the page.
  if (now.length === before.length) return index
  return Math.max(
    0,
    now.slice(0, index + 1).findLastIndex((page) => !isAd(page)),
  )
}
