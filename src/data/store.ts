import { configureStore } from '@reduxjs/toolkit'
import { setupListeners } from '@reduxjs/toolkit/query'
import { ld } from '@/config'
import { appState } from '@/platform/appState'
import { setModalOnPress } from './modal'
import { auth0Api } from './profile'
import { quillmarkApi } from './quillmarkApi'
import { flagsServed, rootReducer, type RootState } from './rootReducer'
import { socialApi } from './socialApi'

/** Creates a store. The app has a single store; only tests create others. */
export function createAppStore(preloadedState?: RootState) {
  const created = configureStore({
    reducer: rootReducer,
    preloadedState,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        immutableCheck: false,
        serializableCheck: {
          // The handler of the modal's button is the only function in the store.
          ignoredActions: [setModalOnPress.type],
          ignoredPaths: ['@modal.onPress'],
          // This check only runs in development. Don't warn when it takes long, because the computer may just be busy.
          warnAfter: Infinity,
        },
      }).concat(quillmarkApi.middleware, auth0Api.middleware, socialApi.middleware),
    devTools: false,
  })

  // By default, RTK Query listens to events of the browser window, which don't exist on Android.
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

// After a change in development, Fast Refresh runs this module again if it depends on the changed one. Reload the app,
// because some of its components would keep the previous store.
module.hot?.dispose(() => location.reload())

export type AppDispatch = typeof store.dispatch
