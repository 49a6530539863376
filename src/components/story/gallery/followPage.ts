import { isAd, type GalleryMediaItem } from './GalleryMediaItem'

/** Where a reader goes on when other pages come: at the same picture or, if that is gone, at the last one up to there. */
export function followPage(index: number, before: GalleryMediaItem[], now: GalleryMediaItem[]): number {
  const seen = before[index]
  const isSeen = (page?: GalleryMediaItem) =>
    !!seen && !isAd(seen) && !!page && !isAd(page) && page.filename === seen.filename
  const place = isSeen(now[index]) ? index : now.findIndex(isSeen)
  if (place >= 0) return place
  // Pictures have other addresses on a turned phone.
  if (now.length === before.length) return index
  return Math.max(
    0,
    now.slice(0, index + 1).findLastIndex((page) => !isAd(page)),
  )
}
