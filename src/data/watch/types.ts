import { listOf, needed, nullable, number, or, recordOf, text, words, type Of } from '@/lib/kinds'

export const WatchSections = {
  LIVE: 'Live',
  WEATHER: 'Weather',
  FEATURED: 'Featured',
  WHATS_NEW: "What's New",
} as const

/** Title and label of the recording of the last newscast. */
export const LATEST_NEWS = 'Latest News Broadcast'

/** How the last load of a section went: the service failed, or it could not be reached or understood. */
export const WatchFetchErrors = { NULL: 'NULL', NETWORK: 'NETWORK', SYSTEM: 'SYSTEM' } as const
export type WatchFetchError = keyof typeof WatchFetchErrors

export const WatchVideoStatus = { NEW: 'NEW', UPDATED: 'UPDATED' } as const

/** One video of a section. */
export type WatchTeaser = {
  uuid: string
  /** Id of a server-side ad-insertion asset. */
  assetId: string
  title: string
  videoUrl: string
  thumbUrl: string
  teaserImage: string
  storyUrl: string
  analytics: { label: string }
  /** At the time when the list came; what is shown is worked out from `publishedDate`. */
  timeSincePublish: string
  publishedDate: number | null
  duration: string
  status: keyof typeof WatchVideoStatus | null
  sectionName: string
  sectionDisplayName: string
  callLetters: string | null
}

/** A section's videos, in the order of appearance: the featured ones, then the others. */
export type WatchFeedModel = { featured: WatchTeaser[]; teasers: WatchTeaser[] }

/** One answer of the service, with the number of teasers that it sent: not all of them have to be shown. */
export type WatchPage = WatchFeedModel & { sentCount: number }

/** What is loaded of a section. */
export type WatchFeed = {
  model: WatchFeedModel
  /** Where the next page begins. */
  offset: number
  isEndReached: boolean
  /** So many pages in a row have brought nothing new. */
  repeatedPages?: number
  /** It took the place of an old list when the reader came back: what rests in the player stays there. */
  isRenewal?: boolean
  /** Tells of videos that are missing because their list did not come. */
  error: WatchFetchError
  /** In "What's New", the names of the sections whose videos failed to load. */
  missingSections?: string[]
}

const watchResponseItem = recordOf({
  uuid: or(text, ''),
  assetId: nullable(text),
  title: nullable(text),
  playbackUrl: nullable(text),
  videoUrl: nullable(text),
  daiVideoUrl: nullable(text),
  thumbUrl: nullable(text),
  teaserImage: nullable(text),
  storyUrl: nullable(text),
  /** 1 for live streams. */
  videoType: nullable(number),
  analytics: nullable(recordOf({ label: nullable(text) })),
  /** In seconds. */
  duration: nullable(number),
  createdDate: nullable(number),
  updatedDate: nullable(number),
  callLetters: nullable(text),
})
export type WatchResponseItem = Of<typeof watchResponseItem>

export const watchResponse = recordOf({
  featured: listOf(watchResponseItem),
  teasers: listOf(watchResponseItem),
  featuredCount: number,
  teaserCount: number,
  nextPageUrl: nullable(text),
})
export type WatchResponse = Of<typeof watchResponse>

/** One entry of the live schedule. */
export type WatchShowtime = { startTime: string; isLive: boolean; title: string }

/** An entry that says less cannot be listed. */
const programme = recordOf({
  channel: needed(text),
  /** Fourteen digits from the year to the second, in UTC. */
  start: needed(text),
  title: needed(recordOf({ value: needed(words) })),
  category: listOf(recordOf({ value: needed(text) })),
})
export type WatchShowtimesProgramme = Of<typeof programme>

export const programGuide = recordOf({
  channel: needed(listOf(recordOf({ id: needed(text) }))),
  programme: needed(listOf(programme)),
})
export type WatchShowtimesResponse = Of<typeof programGuide>
