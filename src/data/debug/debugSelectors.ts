import { lruMemoize } from '@reduxjs/toolkit'
import { fieldOf } from '../fieldOf'
import {
  brakmontOrganicParam,
  brakmontSponsoredParam,
  brakmontTestParams,
  NAMESPACE,
  SOURCE,
  taboolaTestParams,
  type DebugState,
  type TaboolaMatrix,
  type TaboolaParams,
} from './constants'

type StateWithDebug = { [NAMESPACE]: DebugState }

const field = fieldOf<StateWithDebug>(NAMESPACE)

type SourceField = { [F in keyof DebugState]: DebugState[F] extends SOURCE ? F : never }[keyof DebugState]
const source = (name: SourceField) => (state: StateWithDebug) => state[NAMESPACE][name] || SOURCE.NETWORK

export const selectIsDebugging = field('isDebugging')
export const selectTeaserSource = source('teaserSource')
export const selectStorySource = source('storySource')
export const selectFeedIsInError = field('feedIsInError')
export const selectStoryScreenDebugError = field('storyScreenDebugError')
export const selectAlertSource = field('alertSource')
export const selectExploreSectionSource = field('exploreSectionSource')

export const selectWeatherSource = source('weatherSource')
export const selectWeatherExpirationSource = source('weatherExpirationSource')
export const selectWeatherExpirationDurationFromDebug = (state: StateWithDebug) =>
  state[NAMESPACE].weatherExpirationDuration || 0

// The "State" ones are for the debug screen, which shows the overrides also while they have no effect.
export const selectWatchSourceDebugState = source('watchSource')
export const selectWatchSource = (state: StateWithDebug) =>
  selectIsDebugging(state) ? selectWatchSourceDebugState(state) : SOURCE.NETWORK
export const selectWatchScreenDebugErrorState = field('watchScreenDebugError')
export const selectWatchScreenDebugError = (state: StateWithDebug) =>
  selectIsDebugging(state) && selectWatchScreenDebugErrorState(state)
export const selectWatchTeaserResponseCode = field('watchTeaserResponseCode')
export const selectShouldUseWatchTeaserResponse = field('shouldUseWatchTeaserResponse')
export const selectWatchTeaserResponse = field('watchTeaserResponse')
export const selectWatchShowtimes = field('watchShowtimes')
export const selectDAIEnabledOverride = field('daiEnabledOverride')

export const selectAdUnitRootOverride = field('adUnitRootOverride')
export const selectOverrideAdUnitRoot = field('overrideAdUnitRoot')

const invalidParam: TaboolaParams = { mode: '', publisher: '', pageType: '', placement: '', targetType: '' }

export const createTaboolaParamsFromDebugMatrix = (matrix: TaboolaMatrix): TaboolaParams[] =>
  matrix.map(([isSponsored, isInvalid]) => {
    if (isInvalid) return invalidParam
    return isSponsored ? brakmontSponsoredParam : brakmontOrganicParam
  })

const paramsOfMatrix = lruMemoize(createTaboolaParamsFromDebugMatrix)

export const selectShouldOverrideTaboola = field('overrideTaboola')
export const selectDebugTaboolaMatrix = field('debugTaboolaMatrix')
/** The same list until the matrix changes. */
export const selectDebugTaboolaParamsList = (state: StateWithDebug) =>
  paramsOfMatrix(selectDebugTaboolaMatrix(state))
export const selectTestTaboolaParamsList = () => taboolaTestParams
export const selectTestBrakmontParamsList = () => brakmontTestParams
