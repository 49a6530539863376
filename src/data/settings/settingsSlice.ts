/*
 * Holds the reader's settings in the Redux store and keeps most of them on the device.
 * `syncSettingsData` loads the stored values at launch; until it finishes, the selectors work on
 * the defaults. Later changes go through setters that save first and update the store afterwards,
 * so a failed save leaves the state as it was. The state keeps the reader's own choices, and the
 * remote override for shorts is applied only when a selector reads them.
 */
import type { PayloadAction, ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import {
  selectFfEnableShortsToggle,
  selectFfShowVideoShortsToggle,
  selectShortsToggleOverride,
  selectShortsToggleOverrideValue,
} from '@/config'
import type { StoredValue } from '@/platform/keyValueStore'
import { createAppSlice } from '../createAppSlice'
import { stored } from '../stored'
import { DEFAULT_STATE, MUTABLE_SETTINGS, NAMESPACE, SETTING_TYPE, type SettingsState } from './constants'

/**
 * The part of the root state that the thunks below need. The slice must be mounted under
 * `NAMESPACE`, because they read it by that key.
 */
type StateWithSettings = { [NAMESPACE]: SettingsState }

/** Fields that are stored on the device, each with its own key. */
const STORED_AS = {
  showWeatherWidget: stored.SHOW_WEATHER_WIDGET,
  shortsEnabled: stored.SHORTS_ENABLED,
  shortsTooltipDismissed: stored.SHORTS_TOOLTIP_DISMISSED,
  videoShortsEnabled: stored.VIDEO_SHORTS_ENABLED,
  videoShortsTooltipSeen: stored.VIDEO_SHORTS_TOOLTIP_SEEN,
  videoShortsBottomNavTooltipSeen: stored.VIDEO_SHORTS_BOTTOM_NAV_TOOLTIP_SEEN,
  storyShortsOnboardingSeen: stored.STORY_SHORTS_ONBOARDING_SEEN,
  storyShortsFeedbackChoice: stored.STORY_SHORTS_FEEDBACK_CHOICE,
  storyShortsFeedbackAskMeLaterTimestamp: stored.STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP,
  storyShortsPeekabooSeen: stored.STORY_SHORTS_PEEKABOO_SEEN,
} as const

type StoredField = keyof typeof STORED_AS
/**
 * `shortsTooltipWasViewed` and `settings` are not part of this, since they have no key on the
 * device.
 */
type StoredState = Pick<SettingsState, StoredField>

/**
 * Reads all fields in parallel. If one read fails, the whole promise rejects and
 * `syncSettingsData` changes nothing.
 */
async function fetchStoredState(): Promise<StoredState> {
  const fields = Object.keys(STORED_AS) as StoredField[]
  const values = await Promise.all(fields.map((field) => STORED_AS[field].get()))
  // `values` has the order of `fields`, so the index pairs them. `??` replaces only null and
  // undefined, so a stored false or 0 is kept.
  return Object.fromEntries(
    fields.map((field, at) => [field, values[at] ?? DEFAULT_STATE[field]]),
  ) as StoredState
}

/**
 * Both kinds of shorts share this one override. With the override on and its value false, a
 * reader's own true gives false.
 */
const unlessOverridden = (flag: boolean) =>
  selectShortsToggleOverride() ? selectShortsToggleOverrideValue() : flag

export const settingsSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: (create) => {
    /** Saves the value before it reaches the store, so that screens show only saved values. */
    const createStoredSetter = <Field extends StoredField>(field: Field) =>
      create.asyncThunk(
        async (value?: SettingsState[Field]) => {
          // Must stay before the return: if saving throws, the thunk is rejected and the fulfilled
          // reducer doesn't run. The cast is needed because the compiler can't match the value
          // type to a generic `field`.
          await (STORED_AS[field] as StoredValue<unknown>).set(value)
          // A call without a value puts the field's default in the store, for example null for
          // `storyShortsFeedbackChoice`.
          return { [field]: value ?? DEFAULT_STATE[field] }
        },
        { fulfilled: (state, { payload }) => ({ ...state, ...payload }) },
      )

    return {
      setShouldShowWeatherWidget: createStoredSetter('showWeatherWidget'),
      setShortsEnabled: createStoredSetter('shortsEnabled'),
      setShortsTooltipDismissed: createStoredSetter('shortsTooltipDismissed'),
      setVideoShortsEnabled: createStoredSetter('videoShortsEnabled'),
      setVideoShortsTooltipSeen: createStoredSetter('videoShortsTooltipSeen'),
      setVideoShortsBottomNavTooltipSeen: createStoredSetter('videoShortsBottomNavTooltipSeen'),
      setStoryShortsOnboardingSeen: createStoredSetter('storyShortsOnboardingSeen'),
      setStoryShortsFeedbackChoice: createStoredSetter('storyShortsFeedbackChoice'),
      setStoryShortsFeedbackAskMeLaterTimestamp: createStoredSetter('storyShortsFeedbackAskMeLaterTimestamp'),
      setStoryShortsPeekabooSeen: createStoredSetter('storyShortsPeekabooSeen'),

      /** Changes only the store, for example to update the screen while `setShortsEnabled` still saves the value. */
      setShortsEnabledImmediate: create.reducer((state, { payload }: PayloadAction<boolean>) => {
        // Assigning to `state` is fine here, because Redux Toolkit passes the reducer an Immer
        // draft.
        state.shortsEnabled = payload
      }),
      setShortsTooltipWasViewed: create.reducer((state, { payload }: PayloadAction<boolean>) => {
        // Not saved on the device, so it is false again after each launch.
        state.shortsTooltipWasViewed = payload
      }),
      setSettings: create.reducer((state, { payload }: PayloadAction<SettingsState['settings']>) => {
        // Replaces the whole record: items missing from the payload are gone afterwards.
        state.settings = payload
      }),

      setToggleSetting: create.asyncThunk(
        async (change: { id: string; value: unknown }, { getState }) => {
          const item = (getState() as StateWithSettings)[NAMESPACE].settings[change.id]
          // Unknown ids and items of other types pass without a check of the value. The reducer
          // then ignores an unknown id, but a link does take the new value.
          if (!item || !MUTABLE_SETTINGS.includes(item.type)) return change
          // Reached only if another type is added to `MUTABLE_SETTINGS` without being handled
          // here.
          if (item.type !== SETTING_TYPE.TOGGLE)
            throw new Error('Trying to set a setting type that is not configured.')
          // Rejects for example the string 'true', which would otherwise count as switched on. The
          // item keeps its old value.
          if (typeof change.value !== 'boolean')
            throw new Error('Trying to set Toggle Setting type with a non-boolean value.')
          // Nothing is written to the device here, so the new value lives only in the store.
          return change
        },
        {
          fulfilled: (state, { payload: { id, value } }) => {
            const item = state.settings[id]
            // The cast only satisfies the compiler. For a link, the value is a string.
            if (item) item.value = value as boolean
          },
        },
      ),

      /**
       * Fills the slice when the app starts: with the given settings items, and with the values stored on the device.
       */
      syncSettingsData: create.asyncThunk(
        async (settings: SettingsState['settings']) => ({ settings, ...(await fetchStoredState()) }),
        { fulfilled: (state, { payload }) => ({ ...state, ...payload }) },
      ),
    }
  },
  selectors: {
    selectShouldShowWeatherWidget: (state) => state.showWeatherWidget,
    // Gives what the screens should use, which can differ from the stored choice while the
    // override is on.
    selectShortsEnabled: (state) => unlessOverridden(state.shortsEnabled),
    selectVideoShortsEnabled: (state) => unlessOverridden(state.videoShortsEnabled),
    selectShortsTooltipDismissed: (state) => state.shortsTooltipDismissed,
    selectShortsTooltipWasViewed: (state) => state.shortsTooltipWasViewed,
    selectVideoShortsTooltipSeen: (state) => state.videoShortsTooltipSeen,
    selectVideoShortsBottomNavTooltipSeen: (state) => state.videoShortsBottomNavTooltipSeen,
    selectStoryShortsOnboardingSeen: (state) => state.storyShortsOnboardingSeen,
    selectStoryShortsFeedbackChoice: (state) => state.storyShortsFeedbackChoice,
    selectStoryShortsFeedbackAskMeLaterTimestamp: (state) => state.storyShortsFeedbackAskMeLaterTimestamp,
    selectStoryShortsPeekabooSeen: (state) => state.storyShortsPeekabooSeen,
    selectSettings: (state) => state.settings,
    // Undefined if no item has this id.
    selectSetting: (state, id: string) => state.settings[id],
  },
})

export const { actions } = settingsSlice
export const {
  setShouldShowWeatherWidget,
  setShortsEnabled,
  setShortsEnabledImmediate,
  setShortsTooltipDismissed,
  setShortsTooltipWasViewed,
  setVideoShortsEnabled,
  setVideoShortsTooltipSeen,
  setVideoShortsBottomNavTooltipSeen,
  setStoryShortsOnboardingSeen,
  setStoryShortsFeedbackChoice,
  setStoryShortsFeedbackAskMeLaterTimestamp,
  setStoryShortsPeekabooSeen,
  setSettings,
  setToggleSetting,
  syncSettingsData,
} = actions

type SettingsThunk = ThunkAction<Promise<void>, StateWithSettings, unknown, UnknownAction>

// These actions toggle the reader's own choice, even while the remote configuration overrides it.
export const toggleShortsEnabled = (): SettingsThunk => async (dispatch, getState) => {
  // Reads the raw field, as `selectShortsEnabled` would return the override. With an override of
  // true and an own choice of false, this saves true. A failed save doesn't throw here; the choice
  // just stays as it was.
  await dispatch(setShortsEnabled(!getState()[NAMESPACE].shortsEnabled))
}
export const toggleVideoShortsEnabled = (): SettingsThunk => async (dispatch, getState) => {
  await dispatch(setVideoShortsEnabled(!getState()[NAMESPACE].videoShortsEnabled))
}

/**
 * Takes no state, as it depends on flags alone. While the override is on, the toggle would have no
 * visible effect, so it is hidden.
 */
export const selectShortsToggleVisible = () => !selectShortsToggleOverride() && selectFfEnableShortsToggle()
export const selectVideoShortsToggleVisible = () =>
  !selectShortsToggleOverride() && selectFfShowVideoShortsToggle()

export const {
  selectShouldShowWeatherWidget,
  selectShortsEnabled,
  selectVideoShortsEnabled,
  selectShortsTooltipDismissed,
  selectShortsTooltipWasViewed,
  selectVideoShortsTooltipSeen,
  selectVideoShortsBottomNavTooltipSeen,
  selectStoryShortsOnboardingSeen,
  selectStoryShortsFeedbackChoice,
  selectStoryShortsFeedbackAskMeLaterTimestamp,
  selectStoryShortsPeekabooSeen,
  selectSettings,
  selectSetting,
} = settingsSlice.selectors
