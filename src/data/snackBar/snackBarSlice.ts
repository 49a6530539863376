import type { PayloadAction } from '@reduxjs/toolkit'
import { createAppSlice } from '../createAppSlice'

/** Position of the snack bar: its distance from the bottom of the screen, in density-independent pixels. */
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
