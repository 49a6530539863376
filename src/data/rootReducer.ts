/*
 * Combines the reducers of the data folders and of the query APIs into the root state.
 * `rootReducer` passes each action to `domains` first, and then gives the result a new identity if
 * the action is `flagsServed`. `RootState` is derived from it, so a reducer added to `domains`
 * appears in the type by itself.
 */
import { combineReducers, createAction } from '@reduxjs/toolkit'
import { alertsSlice } from './alerts/alertsSlice'
import { appSlice } from './app/appSlice'
import { commentingSlice } from './commenting/commentingSlice'
import { configSlice } from './config/configSlice'
import { debugSlice } from './debug/debugSlice'
import { exploreSlice } from './explore/exploreSlice'
import { extensionsSlice } from './extensions/extensionsSlice'
import { feedsSlice } from './feeds/feedsSlice'
import { modalSlice } from './modal/modalSlice'
import { notificationsSlice } from './notifications/notificationsSlice'
import { ppidSlice } from './ppid/ppidSlice'
import { auth0Api } from './profile/auth0Api'
import { quillmarkApi } from './quillmarkApi'
import { readAloudSlice } from './readAloud/readAloudSlice'
import { readHistorySlice } from './readHistory/readHistorySlice'
import { settingsSlice } from './settings/settingsSlice'
import { snackBarSlice } from './snackBar/snackBarSlice'
import { socialApi } from './socialApi'
import { storySlice } from './story/storySlice'
import { NAMESPACE as STRINGS, stringsReducer } from './strings'
import { themeSlice } from './theme/themeSlice'
import { userRegistrationSlice } from './user/userRegistrationSlice'
import { videoSlice } from './video/videoSlice'
import { watchSlice } from './watch/watchSlice'
import { weatherSlice } from './weather/weatherSlice'

/**
 * Each reducer sits under the path that its slice or API declares. The slices' own selectors and
 * the query APIs look for their state there, so a different key would break them.
 */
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

/**
 * Has no payload, because the flags themselves stay outside the store.
 */
export const flagsServed = createAction('flagsServed')

/**
 * Some selectors read feature flags, which are not in the store. When the flags change, this reducer returns a new root
 * object, so that `useAppSelector` runs these selectors again.
 */
export const rootReducer: typeof domains = (state, action) => {
  const next = domains(state, action)
  // `combineReducers` returns the same object when no part has changed, so the flags' change would
  // go unnoticed. The copy is shallow: the slices keep their identity, and a selector that returns
  // part of a slice still gets the same value.
  return flagsServed.match(action) ? { ...next } : next
}

/**
 * `quillmarkApi` imports this as a type only. A value import would make a cycle at run time,
 * because this module imports that API.
 */
export type RootState = ReturnType<typeof rootReducer>
