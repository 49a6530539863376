import type { WatchShowtimesResponse, WatchResponse } from '../watch/types'

export const NAMESPACE = '@debug'

/** Source of data: the services, or built-in mock data. */
export enum SOURCE {
  NETWORK,
  MOCK,
}

/** Parameters for one placement of the recommendation widget. */
export type TaboolaParams = {
  mode: string
  publisher: string
  pageType: string
  placement: string
  targetType: string
}

export const publisher = 'brakmont-network-androidapp'

export const brakmontOrganicParam: TaboolaParams = {
  mode: 'organic-thumbnails-a',
  publisher,
  pageType: 'article',
  placement: 'Below Article Thumbnails 1st - Organic',
  targetType: 'mix',
}

export const brakmontSponsoredParam: TaboolaParams = {
  mode: 'thumbnails-a',
  publisher,
  pageType: 'article',
  placement: 'Below Article Thumbnails 2nd',
  targetType: 'mix',
}

export const brakmontTestParams = [brakmontOrganicParam, brakmontSponsoredParam]

const taboolaTestParam: TaboolaParams = {
  mode: 'alternating-widget-without-video-1-on-1',
  publisher: 'sdk-tester',
  pageType: 'article',
  placement: 'Mid Article',
  targetType: 'mix',
}

export const taboolaTestParams = [taboolaTestParam, taboolaTestParam]

/** One row per placement of the recommendation widget: `[isSponsored, isInvalid]`. */
export type TaboolaMatrix = boolean[][]

export const debugTaboolaMatrix: TaboolaMatrix = Array.from({ length: 5 }, () => [false, false])

export type DebugState = {
  /** Master switch: while it is off, the Watch overrides and the teaser source have no effect. */
  isDebugging: boolean
  teaserSource: SOURCE
  storySource: SOURCE
  feedIsInError: boolean
  weatherSource: SOURCE
  /** Milliseconds until new weather expires while `weatherExpirationSource` is `MOCK`. With 0, it expires at once. */
  weatherExpirationDuration: number
  /** Timestamp at which all weather expires while `weatherExpirationSource` is `MOCK`. */
  weatherExpirationTime: number
  weatherExpirationSource: SOURCE
  storyScreenDebugError: boolean
  /** HTTP status of the mocked responses for Watch sections and the program guide. */
  watchTeaserResponseCode: number
  shouldUseWatchTeaserResponse: boolean
  watchTeaserResponse: WatchResponse
  watchSource: SOURCE
  watchScreenDebugError: boolean
  /** Replaces the root of the ad-unit paths that `useAdUnit` returns. Empty for no override. */
  adUnitRootOverride: string
  overrideAdUnitRoot: boolean
  alertSource: SOURCE
  /** Mocked program guide. Null for the built-in one, which is loaded only while `watchSource` is `MOCK`. */
  watchShowtimes: WatchShowtimesResponse | null
  overrideTaboola: boolean
  debugTaboolaMatrix: TaboolaMatrix
  /** Has no effect: only the debug screen reads it. */
  daiEnabledOverride: boolean
  exploreSectionSource: SOURCE
}

export const DEFAULT_STATE: DebugState = {
  isDebugging: false,
  teaserSource: SOURCE.NETWORK,
  storySource: SOURCE.NETWORK,
  feedIsInError: false,
  weatherSource: SOURCE.NETWORK,
  weatherExpirationDuration: 0,
  weatherExpirationTime: 0,
  weatherExpirationSource: SOURCE.NETWORK,
  storyScreenDebugError: false,
  watchTeaserResponseCode: 200,
  shouldUseWatchTeaserResponse: true,
  watchTeaserResponse: { featured: [], teasers: [], nextPageUrl: null, teaserCount: 0, featuredCount: 0 },
  watchSource: SOURCE.NETWORK,
  watchScreenDebugError: false,
  adUnitRootOverride: '',
  overrideAdUnitRoot: false,
  alertSource: SOURCE.NETWORK,
  watchShowtimes: null,
  overrideTaboola: false,
  debugTaboolaMatrix,
  daiEnabledOverride: true,
  exploreSectionSource: SOURCE.NETWORK,
}
