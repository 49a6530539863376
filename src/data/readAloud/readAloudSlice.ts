import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export type NarrationPhase = 'loading' | 'ready' | 'failed'

/**
 * State of the player that reads stories aloud. `playingRouteKey` is the route key of the screen that has started the
 * player, `phase` is the loading state of the visible story's recording.
 */
export const readAloudSlice = createAppSlice({
  name: '@readAloud',
  initialState: { isAudioPlaying: false, playingRouteKey: '', phase: 'loading' as NarrationPhase },
  reducers: (create) => ({
    play: create.reducer((state, { payload }: PayloadAction<string>) => {
      state.isAudioPlaying = true
      state.playingRouteKey = payload
    }),
    pause: create.reducer((state) => {
      state.isAudioPlaying = false
    }),
    setNarrationPhase: create.reducer((state, { payload }: PayloadAction<NarrationPhase>) => {
      state.phase = payload
    }),
  }),
  selectors: {
    getIsAudioPlaying: (state) => state.isAudioPlaying,
    selectPlayingRouteKey: (state) => state.playingRouteKey,
    selectNarrationPhase: (state) => state.phase,
  },
})

export const { play, pause, setNarrationPhase } = readAloudSlice.actions
export const { getIsAudioPlaying, selectPlayingRouteKey, selectNarrationPhase } = readAloudSlice.selectors
