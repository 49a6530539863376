import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export type NarrationPhase = 'loading' | 'ready' | 'failed'

/** Which story is being read aloud, by its screen, and what became of the recording of the one in front. */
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
