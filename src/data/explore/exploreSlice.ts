/*
 * Keeps one search string in the store: `setQuery` overwrites it exactly as given, without
 * trimming, and `selectSearchQuery` reads it back, which gives the empty string of `DEFAULT_STATE`
 * until the first dispatch.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

export const NAMESPACE = '@explore'
export const SET_QUERY = '@explore/setQuery'

export const DEFAULT_STATE = { query: '' }

/** Search term, shared by the Explore and Search screens. */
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
