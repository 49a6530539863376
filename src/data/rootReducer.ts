import { combineReducers } from '@reduxjs/toolkit'
import { extensionsSlice } from './extensions'
import { modalSlice } from './modal'
import { readHistorySlice } from './readHistory'
import { snackBarSlice } from './snackBar'
import { NAMESPACE as STRINGS, stringsReducer } from './strings'
import { themeSlice } from './theme'

/** The root state, a line for each domain. An action passes through them in this order. */
export const rootReducer = combineReducers({
  [extensionsSlice.reducerPath]: extensionsSlice.reducer,
  // '@debug'
  [STRINGS]: stringsReducer,
  [snackBarSlice.reducerPath]: snackBarSlice.reducer,
  [readHistorySlice.reducerPath]: readHistorySlice.reducer,
  // '@story'
  // '@watch'
  // '@notifications'
  // '@app'
  // '@settings'
  [modalSlice.reducerPath]: modalSlice.reducer,
  // '@USER'
  // '@explore'
  // '@config'
  // '@PPID'
  // '@feeds'
  // '@weather'
  // '@video'
  // '@readAloud'
  // '@commenting'
  // '@alerts'
  // 'quillmarkApi'
  // 'auth0Api'
  // 'socialApi'
  [themeSlice.reducerPath]: themeSlice.reducer,
})

export type RootState = ReturnType<typeof rootReducer>
