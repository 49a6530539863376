import { isAd, type GalleryMediaItem } from './GalleryMediaItem'
import { AD_PIP_SIZE, THUMBNAIL_GAP } from './gallerySizes'

/** Returns the scroll offset that brings a thumbnail to the middle of the rail, or as near as the rail's ends allow. */
export function getThumbScrollOffset(
  media: GalleryMediaItem[],
  index: number,
  thumbnailWidth: number,
  viewportWidth: number,
  contentWidth: number,
): number {
  const before = media.slice(0, index).filter((item) => !isAd(item)).length
  const item = media[index]
  const size = item && isAd(item) ? AD_PIP_SIZE : thumbnailWidth
  const middle = before * (thumbnailWidth + THUMBNAIL_GAP) + THUMBNAIL_GAP + size / 2
  const furthest = Math.max(0, contentWidth - viewportWidth)
  return Math.max(0, Math.min(furthest, middle - viewportWidth / 2))
}
