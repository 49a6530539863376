import { combineReducers, createAction } from '@reduxjs/toolkit'
import { alertsSlice } from './alerts'
import { appSlice } from './app'
import { commentingSlice } from './commenting'
import { configSlice } from './config'
import { debugSlice } from './debug'
import { exploreSlice } from './explore'
import { extensionsSlice } from './extensions'
import { feedsSlice } from './feeds'
import { modalSlice } from './modal'
import { notificationsSlice } from './notifications'
import { ppidSlice } from './ppid'
import { auth0Api } from './profile'
import { quillmarkApi } from './quillmarkApi'
import { readAloudSlice } from './readAloud'
import { readHistorySlice } from './readHistory'
import { settingsSlice } from './settings'
import { snackBarSlice } from './snackBar'
import { socialApi } from './socialApi'
import { storySlice } from './story'
import { NAMESPACE as STRINGS, stringsReducer } from './strings'
import { themeSlice } from './theme'
import { userRegistrationSlice } from './user'
import { videoSlice } from './video'
import { watchSlice } from './watch'
import { weatherSlice } from './weather'

/** The root state, a line for each domain. An action passes through them in this order. */
const domains = combineReducers({
  [extensionsSlice.reducerPath]: extensionsSlice.reducer,
  [debugSlice.reducerPath]: debugSlice.reducer,
  [STRINGS]: stringsReducer,
  [snackBarSlice.reducerPath]: snackBarSlice.reducer,
  [readHistorySlice.reducerPath]: readHistorySlice.reducer,
  [storySlice.reducerPath]: storySlice.reducer,
  [watchSlice.reducerPath]: watchSlice.reducer,
  [notificationsSlice.reducerPath]: notificationsSlice.reducer,
  [appSlice.reducerPath]: appSlice.reducer,
  [settingsSlice.reducerPath]: settingsSlice.reducer,
  [modalSlice.reducerPath]: modalSlice.reducer,
  [userRegistrationSlice.reducerPath]: userRegistrationSlice.reducer,
  [exploreSlice.reducerPath]: exploreSlice.reducer,
  [configSlice.reducerPath]: configSlice.reducer,
  [ppidSlice.reducerPath]: ppidSlice.reducer,
  [feedsSlice.reducerPath]: feedsSlice.reducer,
  [weatherSlice.reducerPath]: weatherSlice.reducer,
  [videoSlice.reducerPath]: videoSlice.reducer,
  [readAloudSlice.reducerPath]: readAloudSlice.reducer,
  [commentingSlice.reducerPath]: commentingSlice.reducer,
  [alertsSlice.reducerPath]: alertsSlice.reducer,
  [quillmarkApi.reducerPath]: quillmarkApi.reducer,
  [auth0Api.reducerPath]: auth0Api.reducer,
  [socialApi.reducerPath]: socialApi.reducer,
  [themeSlice.reducerPath]: themeSlice.reducer,
})

export const flagsServed = createAction('flagsServed')

/**
 * The flag client holds the served flags themselves. When they change, so does the root: whoever follows the store
 * then reads them anew.
 */
export const rootReducer: typeof domains = (state, action) => {
  const next = domains(state, action)
  return flagsServed.match(action) ? { ...next } : next
}

export type RootState = ReturnType<typeof rootReducer>
