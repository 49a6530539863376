import { asyncThunkCreator, buildCreateSlice } from '@reduxjs/toolkit'

/** Like Redux Toolkit's `createSlice`, but `reducers` can also contain thunks (`create.asyncThunk`). */
export const createAppSlice = buildCreateSlice({ creators: { asyncThunk: asyncThunkCreator } })
