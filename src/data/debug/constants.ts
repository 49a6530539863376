import type { WatchShowtimesResponse, WatchResponse } from '../watch/types'

export const NAMESPACE = '@debug'

/** Where data comes from: the services, or the built-in mock data. */
export enum SOURCE {
  NETWORK,
  MOCK,
}

/** One placement of the recommendation widget. */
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

/** A row for each placement: whether it is a sponsored one, and whether it is an invalid one. */
export type TaboolaMatrix = boolean[][]

export const debugTaboolaMatrix: TaboolaMatrix = Array.from({ length: 5 }, () => [false, false])

export type DebugState = {
  /** The master switch of the Watch overrides and the teaser source. */
  isDebugging: boolean
  teaserSource: SOURCE
  storySource: SOURCE
  feedIsInError: boolean
  weatherSource: SOURCE
  /** Milliseconds that freshly fetched weather lives while the expiry source is the mock one; 0 for none. */
  weatherExpirationDuration: number
  /** Until then, in milliseconds since the epoch, known weather counts as fresh while the expiry source is the mock one. */
  weatherExpirationTime: number
  weatherExpirationSource: SOURCE
  storyScreenDebugError: boolean
  /** The HTTP status of the simulated Watch and program-guide answers. */
  watchTeaserResponseCode: number
  shouldUseWatchTeaserResponse: boolean
  watchTeaserResponse: WatchResponse
  watchSource: SOURCE
  watchScreenDebugError: boolean
  /** The root of every ad-unit path, where it is not empty. */
  adUnitRootOverride: string
  overrideAdUnitRoot: boolean
  alertSource: SOURCE
  /** The simulated program guide; null stands for the built-in one, which only a mock source loads. */
  watchShowtimes: WatchShowtimesResponse | null
  overrideTaboola: boolean
  debugTaboolaMatrix: TaboolaMatrix
  /** Replaces the remote stream-ad flag of Watch fetches while debugging. */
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
