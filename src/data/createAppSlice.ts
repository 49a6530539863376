import { asyncThunkCreator, buildCreateSlice } from '@reduxjs/toolkit'

/** The slice builder of the whole app: reducers may also be asynchronous actions (`create.asyncThunk`). */
export const createAppSlice = buildCreateSlice({ creators: { asyncThunk: asyncThunkCreator } })
