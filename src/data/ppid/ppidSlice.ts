import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@PPID'
export const SET_PPID = '@PPID/setPpid'

export const DEFAULT_STATE = { ppid: '' }

/** Publisher-provided id (PPID) of this installation, for ads. Empty until start-up has loaded or created it. */
export const ppidSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    setPpid: (state, { payload }: PayloadAction<string>) => {
      state.ppid = payload
    },
  },
  selectors: { selectPpid: ({ ppid }) => ppid },
})

export const { actions, reducer } = ppidSlice
export const { setPpid } = actions
export const { selectPpid } = ppidSlice.selectors
