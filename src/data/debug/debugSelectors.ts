import { lruMemoize } from '@reduxjs/toolkit'
import type { NAMESPACE } from './constants'
import {
  brakmontOrganicParam,
  brakmontSponsoredParam,
  brakmontTestParams,
  SOURCE,
  taboolaTestParams,
  type DebugState,
  type TaboolaMatrix,
  type TaboolaParams,
} from './constants'
import {
  selectDebugTaboolaMatrix,
  selectIsDebugging,
  selectWatchScreenDebugErrorState,
  selectWatchSourceDebugState,
} from './debugSlice'

type StateWithDebug = { [NAMESPACE]: DebugState }

// While debugging is off, these two selectors ignore the overrides. The debug screen always shows the overrides, so it
// doesn't use these selectors.
export const selectWatchSource = (state: StateWithDebug) =>
  selectIsDebugging(state) ? selectWatchSourceDebugState(state) : SOURCE.NETWORK
export const selectWatchScreenDebugError = (state: StateWithDebug) =>
  selectIsDebugging(state) && selectWatchScreenDebugErrorState(state)

const invalidParam: TaboolaParams = { mode: '', publisher: '', pageType: '', placement: '', targetType: '' }

export const createTaboolaParamsFromDebugMatrix = (matrix: TaboolaMatrix): TaboolaParams[] =>
  matrix.map(([isSponsored, isInvalid]) => {
    if (isInvalid) return invalidParam
    return isSponsored ? brakmontSponsoredParam : brakmontOrganicParam
  })

const paramsOfMatrix = lruMemoize(createTaboolaParamsFromDebugMatrix)

/** Returns the same array until the matrix changes, so that components don't render again. */
export const selectDebugTaboolaParamsList = (state: StateWithDebug) =>
  paramsOfMatrix(selectDebugTaboolaMatrix(state))
export const selectTestTaboolaParamsList = () => taboolaTestParams
export const selectTestBrakmontParamsList = () => brakmontTestParams
