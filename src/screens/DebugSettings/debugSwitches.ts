/*
 * Describes the debug switches as data, so that one component can render them all. Each entry
 * pairs a selector, which reads the position of the switch from the store, with a function that
 * creates the action for a new position. Switches over a data source are built by a helper that
 * translates between on/off and the source. The debug screen renders the list in array order.
 */
import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import {
  selectExploreSectionSource,
  selectFeedIsInError,
  selectIsDebugging,
  selectStoryScreenDebugError,
  selectStorySource,
  selectTeaserSource,
  selectWatchScreenDebugErrorState,
  selectWatchSourceDebugState,
  selectWeatherExpirationSource,
  selectWeatherSource,
  setExploreSectionSourceOverride,
  setFeedIsInError,
  setIsDebugging,
  setStoryScreenDebugError,
  setStorySource,
  setTeaserSource,
  setWatchScreenDebugError,
  setWatchSource,
  setWeatherExpirationSource,
  setWeatherSource,
  SOURCE,
} from '@/data/debug'
import type { RootState } from '@/data/rootReducer'

/**
 * Thunks are allowed besides plain actions, so a switch can also start logic that dispatches
 * further actions.
 */
type Action = UnknownAction | ThunkAction<unknown, RootState, unknown, UnknownAction>

/**
 * Nothing is dispatched in here: `set` only returns the action, and `StoreSwitch` dispatches it.
 */
export type DebugSwitch = {
  /**
   * Also the React key on the debug screen, so no two entries of the list may share a label.
   */
  label: string
  isOn: (state: RootState) => boolean
  set: (isOn: boolean) => Action
}

/** Creates a switch between the real source of some data (off) and its debug source, such as built-in data (on). */
const ofSource = (
  label: string,
  selectSource: (state: RootState) => SOURCE,
  setSource: (source: SOURCE) => Action,
): DebugSwitch => ({
  label,
  // A source other than `MOCK` shows the switch as off.
  isOn: (state) => selectSource(state) === SOURCE.MOCK,
  set: (isOn) => setSource(isOn ? SOURCE.MOCK : SOURCE.NETWORK),
})

/**
 * Switches that make parts of the app show built-in data or an error. Some only work while "Toggle Debugging" is on.
 */
export const debugSwitches: DebugSwitch[] = [
  { label: 'Toggle Debugging', isOn: selectIsDebugging, set: setIsDebugging },
  ofSource('Toggle Teaser Source', selectTeaserSource, setTeaserSource),
  { label: 'Toggle Feed Error', isOn: selectFeedIsInError, set: setFeedIsInError },
  ofSource('Toggle Story Source', selectStorySource, setStorySource),
  { label: 'Toggle Story Debug Error', isOn: selectStoryScreenDebugError, set: setStoryScreenDebugError },
  ofSource('Toggle Watch Source', selectWatchSourceDebugState, setWatchSource),
  {
    label: 'Toggle Watch Screen Debug Error',
    isOn: selectWatchScreenDebugErrorState,
    set: setWatchScreenDebugError,
  },
  ofSource('Toggle Weather Source', selectWeatherSource, setWeatherSource),
  ofSource('Toggle Weather Expiration Source', selectWeatherExpirationSource, setWeatherExpirationSource),
  ofSource('Toggle Explore Section Source', selectExploreSectionSource, setExploreSectionSourceOverride),
]
