import { selectVideoShortsAdInterval } from '@/config'
import type { VideoShort } from '../socialApi'

export const VideoShortsType = { VIDEO: 'video', AD: 'ad' } as const

/** A clip, or a slot for ads. */
export type FeedItem =
  { type: typeof VideoShortsType.VIDEO; data: VideoShort } | { type: typeof VideoShortsType.AD; id: string }

/** No two items of a list have the same. */
export const keyOf = (item: FeedItem): string =>
  item.type === VideoShortsType.VIDEO ? item.data.url : item.id

/** Puts ad slots between the clips. A slot is named by the clip before it, so it stays when more clips come. */
export function injectAds(clips: VideoShort[]): FeedItem[] {
  const { adStartOffset, adInterval } = selectVideoShortsAdInterval()
  let next = adStartOffset > 0 ? adStartOffset : adInterval
  return clips.flatMap((data, at) => {
    const item: FeedItem = { type: VideoShortsType.VIDEO, data }
    if (at === 0 || at !== next) return [item]
    next += adInterval
    return [{ type: VideoShortsType.AD, id: `ad-${at - 1}` }, item]
  })
}
