import { MOCK_WATCH_RESPONSE } from '../../watch'
import { demo } from '@stations/demo'
import { hosts } from '@stations/hosts'

const { featured, teasers, featuredCount, teaserCount } = MOCK_WATCH_RESPONSE

type Video = { videoUrl: string; playbackUrl: string | null; assetId?: string; nexus?: { url: string } }

/**
 * Removes the query from a video's URL. The newscast, which has an `assetId`, gets its own playlist instead, because
 * the query of its URL in `MOCK_WATCH_RESPONSE` selects a part of the live stream.
 */
function withPlainStream<Item extends Video>(item: Item): Item {
  const videoUrl = item.assetId
    ? `${hosts.content}/resources/video/newscast-12398.m3u8`
    : item.videoUrl.split('?')[0]!
  return {
    ...item,
    videoUrl,
    playbackUrl: item.playbackUrl && videoUrl,
    ...(item.nexus && { nexus: { ...item.nexus, url: videoUrl } }),
  }
}

/** Response for every section and page of the Watch tab. */
export const MOCK_V2_WATCH_RESPONSE = {
  featured: (featured as Video[]).map(withPlainStream),
  teasers: teasers.map(withPlainStream),
  featuredCount,
  teaserCount,
  nextPageUrl: `/${demo.config.propertyConfig.siteSlug}/?offset=${teaserCount}`,
}
