import { configureStore } from '@reduxjs/toolkit'
import { setupListeners } from '@reduxjs/toolkit/query'
import { ld } from '@/config'
import { appState } from '@/platform/appState'
import { setModalOnPress } from './modal'
import { auth0Api } from './profile'
import { quillmarkApi } from './quillmarkApi'
import { flagsServed, rootReducer, type RootState } from './rootReducer'
import { socialApi } from './socialApi'

/** Makes a store; the app has one, which starts without a `preloadedState`. */
export function createAppStore(preloadedState?: RootState) {
  const created = configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        immutableCheck: false,
        // The modal's button handler is the one function that the store holds.
        serializableCheck: { ignoredActions: [setModalOnPress.type], ignoredPaths: ['@modal.onPress'] },
      }).concat(quillmarkApi.middleware, auth0Api.middleware, socialApi.middleware),
    devTools: false,
  })

  // The query cache's own listeners wait for events of a browser window, which a phone never sends.
  setupListeners(created.dispatch, (dispatch, { onFocus, onFocusLost, onOnline }) =>
    appState.onChange((state) => {
      if (state !== 'active') return dispatch(onFocusLost())
      dispatch(onFocus())
      dispatch(onOnline())
    }),
  )
  ld.onChange(() => created.dispatch(flagsServed()))
  return created
}

export const store = createAppStore()

export type AppDispatch = typeof store.dispatch
