import type { WatchFeedModel, WatchTeaser } from './types'

export const EMPTY_WATCH_FEED_MODEL: WatchFeedModel = { featured: [], teasers: [] }

export const getVideos = ({ featured, teasers }: WatchFeedModel) => [...featured, ...teasers]

/** Key for comparing lists. Equal if both have the same videos with the same URLs in the same order. */
export const watchFeedListSignature = (model: WatchFeedModel) => signatureOf(getVideos(model))

export const signatureOf = (videos: WatchTeaser[]) =>
  videos.map(({ uuid, videoUrl }) => `${uuid} ${videoUrl}`).join('\0')

/** Keeps only the first occurrence of each video. */
export function withoutDuplicates({ featured, teasers }: WatchFeedModel): WatchFeedModel {
  const seen = new Set<string>()
  const isNew = ({ uuid }: { uuid: string }) => !uuid || (!seen.has(uuid) && seen.add(uuid))
  return { featured: featured.filter(isNew), teasers: teasers.filter(isNew) }
}
