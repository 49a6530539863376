import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

/** The distance in points between a snack bar and the bottom edge of the screen. */
export const snackBarSlice = createAppSlice({
  name: '@snackBar',
  initialState: { bottomMargin: 0 },
  reducers: (create) => ({
    setSnackbarBottomMargin: create.reducer((state, { payload }: PayloadAction<number>) => {
      state.bottomMargin = payload
    }),
  }),
  selectors: { selectSnackBarBottomMargin: (state) => state.bottomMargin },
})

export const { setSnackbarBottomMargin } = snackBarSlice.actions
export const { selectSnackBarBottomMargin } = snackBarSlice.selectors
