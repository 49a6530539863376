import { combineReducers } from '@reduxjs/toolkit'
import { appSlice } from './app'
import { extensionsSlice } from './extensions'
import { modalSlice } from './modal'
import { readHistorySlice } from './readHistory'
import { snackBarSlice } from './snackBar'
import { socialApi } from './socialApi'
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
  [appSlice.reducerPath]: appSlice.reducer,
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
  [socialApi.reducerPath]: socialApi.reducer,
  [themeSlice.reducerPath]: themeSlice.reducer,
})

export type RootState = ReturnType<typeof rootReducer>
