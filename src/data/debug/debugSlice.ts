/*
 * Holds the developer overrides in the store and keeps some of them in storage. Plain setters
 * change the state alone. The setters made by `persisted` change the state first and then merge
 * the same field into the stored object. At start-up, `initialize` reads that object back and
 * fills its gaps from `DEFAULT_STATE`. State and storage can therefore differ on purpose while the
 * app runs.
 */
import type { PayloadAction, ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { deepMerge } from '@/lib/deepMerge'
import { createAppSlice } from '../createAppSlice'
import { stored } from '../stored'
import { DEFAULT_STATE, NAMESPACE, SOURCE, type DebugState } from './constants'

/** Overrides for developers. Only overrides that are set by `persisted` actions survive a restart of the app. */
export const debugSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => {
    // Creates the reducer for one field. `Field` ties the payload to that field's type, so
    // `set('weatherExpirationTime')` accepts a number and `set('teaserSource')` a `SOURCE`. The
    // other fields keep their values.
    const set = <Field extends keyof DebugState>(field: Field) =>
      create.reducer((state, { payload }: PayloadAction<DebugState[Field]>) => ({
        ...state,
        [field]: payload,
      }))

    // The actions whose names end in `Action` change the state without storing anything. The
    // thunks at the end of the module wrap them, so dispatching one directly gives an override
    // that is lost at the next start.
    return {
      setIsDebuggingAction: set('isDebugging'),
      setTeaserSourceAction: set('teaserSource'),
      setWatchSourceAction: set('watchSource'),
      setWatchScreenDebugErrorAction: set('watchScreenDebugError'),
      setStoryScreenDebugErrorAction: set('storyScreenDebugError'),
      setDebugStateAction: create.reducer((_, { payload }: PayloadAction<DebugState>) => payload),

      setStorySource: set('storySource'),
      setFeedIsInError: set('feedIsInError'),
      setWeatherSource: set('weatherSource'),
      setWeatherExpirationSource: set('weatherExpirationSource'),
      setWeatherExpirationDuration: set('weatherExpirationDuration'),
      setWeatherExpirationTime: set('weatherExpirationTime'),
      setExploreSectionSourceOverride: set('exploreSectionSource'),
      setAlertSource: set('alertSource'),
      setShouldOverrideTaboola: set('overrideTaboola'),
      setDebugTaboolaMatrix: set('debugTaboolaMatrix'),
      setOverrideAdUnitRoot: set('overrideAdUnitRoot'),
      setAdUnitRootOverride: set('adUnitRootOverride'),
      setDAIEnabledOverride: set('daiEnabledOverride'),

      /** Restores the stored overrides at start-up. */
      initialize: create.asyncThunk(stored.DEBUG.get, {
        // Replaces the whole state, so a temporary override set before loading ends is lost. If
        // loading fails, no reducer handles it and the state stays as it was. `withDefaults` is
        // declared further down, which works because this runs only after the module has loaded.
        fulfilled: (_, { payload }) => withDefaults(payload),
      }),
    }
  },
  selectors: {
    selectIsDebugging: (state) => state.isDebugging,
    // `NETWORK` is 0 and `MOCK` is 1, so `||` changes neither of them. The fallback matters when
    // the field is missing or null.
    selectTeaserSource: (state) => state.teaserSource || SOURCE.NETWORK,
    selectStorySource: (state) => state.storySource || SOURCE.NETWORK,
    selectFeedIsInError: (state) => state.feedIsInError,
    selectStoryScreenDebugError: (state) => state.storyScreenDebugError,
    selectAlertSource: (state) => state.alertSource,
    selectExploreSectionSource: (state) => state.exploreSectionSource,
    selectWeatherSource: (state) => state.weatherSource || SOURCE.NETWORK,
    selectWeatherExpirationSource: (state) => state.weatherExpirationSource || SOURCE.NETWORK,
    selectWeatherExpirationDurationFromDebug: (state) => state.weatherExpirationDuration || 0,
    selectWeatherExpirationTimeFromDebug: (state) => state.weatherExpirationTime || 0,
    // Returns the override even while debugging is off. `selectWatchSource` adds that check.
    selectWatchSourceDebugState: (state) => state.watchSource || SOURCE.NETWORK,
    selectWatchScreenDebugErrorState: (state) => state.watchScreenDebugError,
    selectWatchTeaserResponseCode: (state) => state.watchTeaserResponseCode,
    selectShouldUseWatchTeaserResponse: (state) => state.shouldUseWatchTeaserResponse,
    selectWatchTeaserResponse: (state) => state.watchTeaserResponse,
    selectWatchShowtimes: (state) => state.watchShowtimes,
    selectDAIEnabledOverride: (state) => state.daiEnabledOverride,
    selectAdUnitRootOverride: (state) => state.adUnitRootOverride,
    selectOverrideAdUnitRoot: (state) => state.overrideAdUnitRoot,
    selectShouldOverrideTaboola: (state) => state.overrideTaboola,
    // The list of placements is memoized by this array's identity. A change must supply a new
    // matrix, because one edited in place would leave the old list in use.
    selectDebugTaboolaMatrix: (state) => state.debugTaboolaMatrix,
  },
})

/**
 * Nothing stored gives the plain defaults. A stored `{ isDebugging: true }` gives the defaults
 * with that one field changed, so fields added to `DebugState` later need no migration.
 */
const withDefaults = (found: DebugState | null) => deepMerge(DEFAULT_STATE, found ?? undefined)

export const { actions } = debugSlice
export const {
  setStorySource,
  setFeedIsInError,
  setWeatherSource,
  setWeatherExpirationSource,
  setWeatherExpirationDuration,
  setWeatherExpirationTime,
  setExploreSectionSourceOverride,
  setAlertSource,
  setShouldOverrideTaboola,
  setDebugTaboolaMatrix,
  setOverrideAdUnitRoot,
  setAdUnitRootOverride,
  setDAIEnabledOverride,
  initialize,
} = actions

export const {
  selectIsDebugging,
  selectTeaserSource,
  selectStorySource,
  selectFeedIsInError,
  selectStoryScreenDebugError,
  selectAlertSource,
  selectExploreSectionSource,
  selectWeatherSource,
  selectWeatherExpirationSource,
  selectWeatherExpirationDurationFromDebug,
  selectWeatherExpirationTimeFromDebug,
  selectWatchSourceDebugState,
  selectWatchScreenDebugErrorState,
  selectWatchTeaserResponseCode,
  selectShouldUseWatchTeaserResponse,
  selectWatchTeaserResponse,
  selectWatchShowtimes,
  selectDAIEnabledOverride,
  selectAdUnitRootOverride,
  selectOverrideAdUnitRoot,
  selectShouldOverrideTaboola,
  selectDebugTaboolaMatrix,
} = debugSlice.selectors

/**
 * Asks only for the debug part of the root state, so a small store with just this slice can
 * dispatch these thunks too.
 */
type DebugThunk = ThunkAction<Promise<void>, { [NAMESPACE]: DebugState }, unknown, UnknownAction>

/** Changes only the stored overrides. Storing the whole state would also store temporary overrides. */
async function store(change: (found: DebugState) => DebugState): Promise<void> {
  // If storing fails, the override still applies until the app restarts.
  await stored.DEBUG.update((found) => change(withDefaults(found))).catch(() => {})
}

/** Changes the state immediately, then stores the override. Callers don't need to await the returned promise. */
const persisted =
  <Field extends keyof DebugState>(field: Field, setField: (value: DebugState[Field]) => UnknownAction) =>
  (value: DebugState[Field]): DebugThunk =>
  (dispatch) => {
    // Runs before any storage work, so a selector called right after the dispatch already sees the
    // new value.
    dispatch(setField(value))
    // Builds on what is stored at that moment, not on the state. If `teaserSource` was stored as
    // `MOCK`, storing `watchSource` keeps it.
    return store((found) => ({ ...found, [field]: value }))
  }

/**
 * The field name and the action must belong together. The compiler checks only the value's type,
 * so pairing one boolean field with another's action would compile, but would change one field and
 * store the other.
 */
export const setIsDebugging = persisted('isDebugging', actions.setIsDebuggingAction)
export const setTeaserSource = persisted('teaserSource', actions.setTeaserSourceAction)
export const setWatchSource = persisted('watchSource', actions.setWatchSourceAction)
export const setWatchScreenDebugError = persisted(
  'watchScreenDebugError',
  actions.setWatchScreenDebugErrorAction,
)
export const setStoryScreenDebugError = persisted(
  'storyScreenDebugError',
  actions.setStoryScreenDebugErrorAction,
)

/**
 * Clears temporary overrides as well, since it replaces the whole state. The write ignores what it
 * finds but still goes through `store`, so a reset right after a change leaves the defaults in
 * storage.
 */
export const resetDebugState = (): DebugThunk => (dispatch) => {
  dispatch(actions.setDebugStateAction(DEFAULT_STATE))
  return store(() => DEFAULT_STATE)
}
