import {
  listOf,
  required,
  nullable,
  number,
  withDefault,
  recordOf,
  string,
  nonEmptyString,
  type Parsed,
} from '@/lib/parsers'

export const WatchSections = {
  LIVE: 'Live',
  WEATHER: 'Weather',
  FEATURED: 'Featured',
  WHATS_NEW: "What's New",
} as const

/** Title and analytics label of the recording of the last newscast. */
export const LATEST_NEWS = 'Latest News Broadcast'

/**
 * Result of a load. `SYSTEM`: the service responded with an error or an invalid body. `NETWORK`: no complete response
 * arrived. `NULL`: no error.
 */
export const WatchFetchErrors = { NULL: 'NULL', NETWORK: 'NETWORK', SYSTEM: 'SYSTEM' } as const
export type WatchFetchError = keyof typeof WatchFetchErrors

export const WatchVideoStatus = { NEW: 'NEW', UPDATED: 'UPDATED' } as const

/** A video in a section of the Watch tab. */
export type WatchTeaser = {
  uuid: string
  /** Id of the video's asset for server-side ad insertion. */
  assetId: string
  title: string
  videoUrl: string
  thumbUrl: string
  teaserImage: string
  storyUrl: string
  analytics: { label: string }
  /** Age of the video when the list was loaded. Screens calculate the current age from `publishedDate`. */
  timeSincePublish: string
  publishedDate: number | null
  duration: string
  status: keyof typeof WatchVideoStatus | null
  sectionName: string
  sectionDisplayName: string
  callLetters: string | null
}

/** Videos of a section. Featured videos are shown first. */
export type WatchFeedModel = { featured: WatchTeaser[]; teasers: WatchTeaser[] }

/** A page of videos. `sentCount` is the number of teasers in the response, including those that are not shown. */
export type WatchPage = WatchFeedModel & { sentCount: number }

/** Videos of a section in "What's New". `loadedAt` is -Infinity if the latest request has failed. */
export type SectionVideos = { name: string; videos: WatchTeaser[]; loadedAt: number }

/** Loaded videos of a section. */
export type WatchFeed = {
  model: WatchFeedModel
  /** Offset of the next page. */
  offset: number
  isEndReached: boolean
  /** Number of pages in a row that had no new videos. */
  repeatedPages?: number
  /** True if the list was reloaded automatically. The player keeps its video, even if the new list lacks it. */
  isRenewal?: boolean
  /** In "What's New", the sections whose videos the list combines. */
  sections?: SectionVideos[]
  /** Set if the latest automatic load failed. In "What's New", set if any section failed. The earlier videos stay. */
  error?: WatchFetchError
}

const watchResponseItem = recordOf({
  uuid: withDefault(string, ''),
  assetId: nullable(string),
  title: nullable(string),
  playbackUrl: nullable(string),
  videoUrl: nullable(string),
  daiVideoUrl: nullable(string),
  thumbUrl: nullable(string),
  teaserImage: nullable(string),
  storyUrl: nullable(string),
  /** Live streams have type 1. */
  videoType: nullable(number),
  analytics: nullable(recordOf({ label: nullable(string) })),
  /** Length in seconds. */
  duration: nullable(number),
  createdDate: nullable(number),
  updatedDate: nullable(number),
  callLetters: nullable(string),
})
export type WatchResponseItem = Parsed<typeof watchResponseItem>

export const watchResponse = recordOf({
  featured: listOf(watchResponseItem),
  teasers: listOf(watchResponseItem),
  featuredCount: number,
  teaserCount: number,
  nextPageUrl: nullable(string),
})
export type WatchResponse = Parsed<typeof watchResponse>

/** A show in the schedule. `startTime` is in the device's time zone, for example "7:05 pm". */
export type WatchShowtime = { startTime: string; isLive: boolean; title: string }

/** Shows without a required field are dropped, because the schedule can't list them. */
const programme = recordOf({
  channel: required(string),
  /** UTC time in the format YYYYMMDDhhmmss. */
  start: required(string),
  title: required(recordOf({ value: required(nonEmptyString) })),
  category: listOf(recordOf({ value: required(string) })),
})
export type WatchShowtimesProgramme = Parsed<typeof programme>

export const programGuide = recordOf({
  channel: required(listOf(recordOf({ id: required(string) }))),
  programme: required(listOf(programme)),
})
export type WatchShowtimesResponse = Parsed<typeof programGuide>
