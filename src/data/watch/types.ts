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
  timeSincePublish: string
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
  /** Tells of videos that are missing because their list did not come. */
  error: WatchFetchError
}

export type WatchResponseItem = {
  uuid: string
  assetId?: string | null
  title?: string | null
  playbackUrl?: string | null
  videoUrl?: string | null
  daiVideoUrl?: string | null
  thumbUrl?: string | null
  teaserImage?: string | null
  storyUrl?: string | null
  /** 1 for live streams. */
  videoType?: number | null
  analytics?: { label?: string | null } | null
  /** In seconds. */
  duration?: number | null
  createdDate?: number | null
  updatedDate?: number | null
  callLetters?: string | null
}

export type WatchResponse = {
  featured?: WatchResponseItem[]
  teasers?: WatchResponseItem[]
  featuredCount?: number
  teaserCount?: number
  nextPageUrl?: string | null
}

/** One entry of the live schedule. */
export type WatchShowtime = { startTime: string; isLive: boolean; title: string }

export type Programme = {
  channel: string
  /** Fourteen digits from the year to the second, in UTC. */
  start: string
  title: { value: string }
  category?: { value: string }[]
}

export type ProgramGuide = { channel: { id: string }[]; programme: Programme[] }
