import { createAppSlice } from '../createAppSlice'

/**
 * Counts how often the served flags have changed. The flag client holds the flags themselves; through this
 * count, whoever follows the store follows them too.
 */
export const flagsSlice = createAppSlice({
  name: '@flags',
  initialState: 0,
  reducers: { flagsServed: (changes) => changes + 1 },
})

export const { flagsServed } = flagsSlice.actions
