import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export type NarrationPhase = 'loading' | 'ready' | 'failed'

/**
 * Narration of stories. `narrator` is the route key of the story that is being read aloud, `phase` is the loading state
 * of the visible story's recording.
 */
export const readAloudSlice = createAppSlice({
  name: '@readAloud',
  initialState: { isAudioPlaying: false, narrator: '', phase: 'loading' as NarrationPhase },
  reducers: (create) => ({
    play: create.reducer((state, { payload }: PayloadAction<string>) => {
      state.isAudioPlaying = true
      state.narrator = payload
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
    selectNarrator: (state) => state.narrator,
    selectNarrationPhase: (state) => state.phase,
  },
})

export const { play, pause, setNarrationPhase } = readAloudSlice.actions
export const { getIsAudioPlaying, selectNarrator, selectNarrationPhase } = readAloudSlice.selectors
