import { decodeHtmlEntities } from '@/lib/decodeHtmlEntities'
import { extractFilenameAndRenderingType } from '@/lib/imageService'
import { CardSize, FeedSectionSlugs, TeaserType, type RemoteTeaser, type Teaser } from './Teaser'

const LARGE_CARD_INTERVAL = 5

/**
 * On Top Stories, the first story of each group gets a large card. In other sections, every fifth story of a page does.
 */
function isLargeAt(index: number, teasers: RemoteTeaser[], section: string): boolean {
  if (section !== FeedSectionSlugs.TOP_STORIES) return index % LARGE_CARD_INTERVAL === 0
  return index === 0 || teasers[index]!.sectionTitle !== teasers[index - 1]!.sectionTitle
}

export function transformRemoteTeasers(teasers: RemoteTeaser[], section: string): Teaser[] {
  return teasers.map((teaser, index) => {
    const square = teaser.large1x1Url ? extractFilenameAndRenderingType(teaser.large1x1Url) : undefined
    const wide = teaser.large16x9Url ? extractFilenameAndRenderingType(teaser.large16x9Url) : undefined
    return {
      ...teaser,
      teaserType: TeaserType.Teaser,
      title: decodeHtmlEntities(teaser.title),
      summary: decodeHtmlEntities(teaser.summary),
      image: square?.filename ?? '',
      largeTeaserImage: wide?.filename ?? '',
      useNewRendering: square?.useNewRendering,
      cardSize: isLargeAt(index, teasers, section) ? CardSize.LARGE : teaser.cardSize,
    }
  })
}

/** Marks the teasers that the reader has opened. `readUuids` contains story ids. Old entries may be teaser ids. */
export function addReadStateToTeasers(teasers: Teaser[], readUuids: string[]): Teaser[] {
  const read = new Set(readUuids)
  return teasers.map((teaser) =>
    read.has(teaser.uuid) || (teaser.storyUuid && read.has(teaser.storyUuid))
      ? { ...teaser, isRead: true }
      : teaser,
  )
}

/** Gives teasers without any image the station's placeholder images. */
export function handleTeaserImagePlaceholderFallback(teasers: Teaser[], largeUrl: string, smallUrl: string) {
  return teasers.map((teaser) =>
    teaser.image || teaser.largeTeaserImage
      ? teaser
      : { ...teaser, image: smallUrl, largeTeaserImage: largeUrl },
  )
}
