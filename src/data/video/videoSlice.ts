/*
 * Combines plain reducers, which change only the state, with thunks that also read or write the
 * device's storage. A change of the subtitles takes two steps: `setSubtitles` updates the state,
 * and `setSubtitlesStorage` then saves what the state holds. The onboarding goes the other way,
 * from storage to state. At start-up, `getSubtitleStorage` and `syncVideoShortsStorage` bring the
 * stored values back.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'
import { stored } from '../stored'
import {
  DEFAULT_STATE,
  NAMESPACE,
  type ActivePlayerId,
  type SubtitlesState,
  type VideoState,
} from './constants'

/**
 * The part of the root state that `setSubtitlesStorage` needs. `getState` returns an untyped value
 * there, so the thunk casts it to this.
 */
type StateWithVideo = { [NAMESPACE]: VideoState }

/** State that the players share: which player may play, the subtitles, and the onboarding of the video shorts. */
export const videoSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  // The callback form supplies `create`, which is what allows thunks to be defined next to the
  // reducers.
  reducers: (create) => ({
    setFullscreenMode: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      state.isFullscreenModeActive = payload
    }),
    setNeedRenderReplayButton: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      state.needRenderReplayButton = payload
    }),
    setActivePlayerURL: create.reducer((state, { payload }: PayloadAction<string>) => {
      state.activePlayerURL = payload
    }),
    setIsRequiredAutostart: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      state.isRequiredAutostart = payload
    }),
    setActivePlayerId: create.reducer((state, { payload }: PayloadAction<ActivePlayerId>) => {
      state.activePlayerId = payload
    }),
    setFocusedPlayerId: create.reducer((state, { payload }: PayloadAction<string>) => {
      state.focusedPlayerId = payload
    }),
    setSubtitles: create.reducer((state, { payload }: PayloadAction<Partial<SubtitlesState>>) => {
      // Merges, so a caller may pass a single field: `{ enabled: false }` keeps the language and
      // `loaded`.
      Object.assign(state.subtitles, payload)
    }),
    toggleVideoShortsMuted: create.reducer((state) => {
      state.videoShortsMuted = !state.videoShortsMuted
    }),

    getSubtitleStorage: create.asyncThunk(stored.SUBTITLES.get, {
      fulfilled: (state, { payload }) => {
        // `loaded` comes last because the stored object contains that field too, and its old value
        // must not win. With nothing stored, the current subtitles stay. If reading fails, this
        // does not run and `loaded` remains as it was.
        state.subtitles = { ...(payload ?? state.subtitles), loaded: true }
      },
    }),
    setSubtitlesStorage: create.asyncThunk((_: void, { getState }) =>
      stored.SUBTITLES.set((getState() as StateWithVideo)[NAMESPACE].subtitles),
    ),

    // The next two thunks store the value before they update the state, so that screens show only stored progress.
    setVideoShortsOnboardingSeenCountStorage: create.asyncThunk(
      async (count: number) => {
        // If this write fails, the thunk rejects and `fulfilled` does not run. With a count of 1
        // and a failed write of 2, the state still says 1.
        await stored.VIDEO_SHORTS_ONBOARDING_SEEN_COUNT.set(count)
        return count
      },
      {
        fulfilled: (state, { payload }) => {
          state.videoShortsOnboardingSeenCount = payload
        },
      },
    ),
    setStartOnboardingTimerWhenFocused: create.asyncThunk(
      async (shouldStart: boolean) => {
        await stored.START_ONBOARDING_TIMER.set(shouldStart)
        // The returned value becomes the payload of `fulfilled`, which is the only place where the
        // state changes.
        return shouldStart
      },
      {
        fulfilled: (state, { payload }) => {
          state.startOnboardingTimerWhenFocused = payload
        },
      },
    ),

    /** Restores the progress of the onboarding at start-up. */
    syncVideoShortsStorage: create.asyncThunk(
      async () => ({
        videoShortsOnboardingSeenCount: (await stored.VIDEO_SHORTS_ONBOARDING_SEEN_COUNT.get()) ?? 0,
        startOnboardingTimerWhenFocused: (await stored.START_ONBOARDING_TIMER.get()) ?? false,
      }),
      { fulfilled: (state, { payload }) => ({ ...state, ...payload }) },
    ),
  }),
  selectors: {
    // These receive the slice's own state. The versions exported at the end take the root state
    // instead, and expect the slice under `NAMESPACE`.
    selectFullscreenState: (state) => state.isFullscreenModeActive,
    selectActivePlayerURL: (state) => state.activePlayerURL,
    selectNeedRenderReplayButton: (state) => state.needRenderReplayButton,
    selectIsRequiredAutostart: (state) => state.isRequiredAutostart,
    selectActivePlayerId: (state) => state.activePlayerId,
    selectFocusedPlayerId: (state) => state.focusedPlayerId,
    selectSubtitles: (state) => state.subtitles,
    selectVideoShortsMuted: (state) => state.videoShortsMuted,
    selectVideoShortsOnboardingSeenCount: (state) => state.videoShortsOnboardingSeenCount,
    selectStartOnboardingTimerWhenFocused: (state) => state.startOnboardingTimerWhenFocused,
  },
})

export const { actions, reducer } = videoSlice
export const {
  setFullscreenMode,
  setNeedRenderReplayButton,
  setActivePlayerURL,
  setIsRequiredAutostart,
  setActivePlayerId,
  setFocusedPlayerId,
  setSubtitles,
  toggleVideoShortsMuted,
  getSubtitleStorage,
  setSubtitlesStorage,
  setVideoShortsOnboardingSeenCountStorage,
  setStartOnboardingTimerWhenFocused,
  syncVideoShortsStorage,
} = actions

export const SET_FULLSCREEN_MODE = setFullscreenMode.type
export const SET_ACTIVE_PLAYER_URL = setActivePlayerURL.type
export const SET_ACTIVE_PLAYER_ID = setActivePlayerId.type
export const SET_IS_REQUIRED_AUTOSTART = setIsRequiredAutostart.type
export const SET_FOCUSED_PLAYER_ID = setFocusedPlayerId.type
export const SET_SUBTITLES = setSubtitles.type
export const SET_NEED_RENDER_REPLAY_BUTTON = setNeedRenderReplayButton.type

export const {
  selectFullscreenState,
  selectActivePlayerURL,
  selectNeedRenderReplayButton,
  selectIsRequiredAutostart,
  selectActivePlayerId,
  selectFocusedPlayerId,
  selectSubtitles,
  selectVideoShortsMuted,
  selectVideoShortsOnboardingSeenCount,
  selectStartOnboardingTimerWhenFocused,
} = videoSlice.selectors
