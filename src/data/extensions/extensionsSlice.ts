/*
 * Keeps two flags in the store, both false at first. Each setter stores the boolean of its
 * payload, so a flag can also go back to false, and neither setter touches the other flag. The
 * selectors return the flags unchanged.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

/** Progress of the app's start-up. */
export const extensionsSlice = createAppSlice({
  name: '@extensions',
  initialState: { appInitComplete: false, splashAdRendered: false },
  reducers: (create) => ({
    setAppInitComplete: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      state.appInitComplete = payload
    }),
    setSplashAdRendered: create.reducer((state, { payload }: PayloadAction<boolean>) => {
      state.splashAdRendered = payload
    }),
  }),
  selectors: {
    selectAppInitComplete: (state) => state.appInitComplete,
    selectHasRenderedSplashAd: (state) => state.splashAdRendered,
  },
})

export const { setAppInitComplete, setSplashAdRendered } = extensionsSlice.actions
export const { selectAppInitComplete, selectHasRenderedSplashAd } = extensionsSlice.selectors
