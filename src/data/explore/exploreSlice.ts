import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@explore'
export const SET_QUERY = '@explore/setQuery'

export const DEFAULT_STATE = { query: '' }

/** The search term, which the explore and search screens share. */
export const exploreSlice = createAppSlice({
  name: NAMESPACE,
  initialState: DEFAULT_STATE,
  reducers: {
    setQuery: (state, { payload }: PayloadAction<string>) => {
      state.query = payload
    },
  },
  selectors: { selectSearchQuery: ({ query }) => query },
})

export const { setQuery } = exploreSlice.actions
export const { selectSearchQuery } = exploreSlice.selectors
