import { createAppSlice } from '../createAppSlice'

/** Whether a story is being read aloud. */
export const readAloudSlice = createAppSlice({
  name: '@readAloud',
  initialState: { isAudioPlaying: false },
  reducers: (create) => ({
    play: create.reducer((state) => {
      state.isAudioPlaying = true
    }),
    pause: create.reducer((state) => {
      state.isAudioPlaying = false
    }),
  }),
  selectors: { getIsAudioPlaying: (state) => state.isAudioPlaying },
})

export const { play, pause } = readAloudSlice.actions
export const { getIsAudioPlaying } = readAloudSlice.selectors
