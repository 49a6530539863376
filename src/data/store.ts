import { configureStore } from '@reduxjs/toolkit'
import { setupListeners } from '@reduxjs/toolkit/query'
import { appState } from '@/platform/appState'
import { setModalOnPress } from './modal'
import { auth0Api } from './profile'
import { quillmarkApi } from './quillmarkApi'
import { rootReducer } from './rootReducer'
import { socialApi } from './socialApi'

export const store = configureStore({
  reducer: rootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({
      immutableCheck: false,
      // The modal's button handler is the one function that the store holds.
      serializableCheck: { ignoredActions: [setModalOnPress.type], ignoredPaths: ['@modal.onPress'] },
    }).concat(quillmarkApi.middleware, auth0Api.middleware, socialApi.middleware),
  devTools: false,
})

export type AppDispatch = typeof store.dispatch

// The query cache's own listeners wait for events of a browser window, which a phone never sends.
setupListeners(store.dispatch, (dispatch, { onFocus, onFocusLost, onOnline }) =>
  appState.onChange((state) => {
    if (state !== 'active') return dispatch(onFocusLost())
    dispatch(onFocus())
    dispatch(onOnline())
  }),
)
