import { selectVideoShortsAdInterval } from '@/config'
import type { VideoShort } from '../socialApi'

export const VideoShortsType = { VIDEO: 'video', AD: 'ad' } as const

/** An item of the video shorts: a clip or an ad slot. */
export type FeedItem =
  { type: typeof VideoShortsType.VIDEO; data: VideoShort } | { type: typeof VideoShortsType.AD; id: string }

/** Key of an item, unique within the list. */
export const keyOf = (item: FeedItem): string =>
  item.type === VideoShortsType.VIDEO ? item.data.url : item.id

/** Inserts ad slots between the clips. A slot's id contains the previous clip's index, so new pages don't change it. */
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
