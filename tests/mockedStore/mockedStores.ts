import { configureStore } from '@reduxjs/toolkit'
import { rootReducer, type RootState } from '@/data/rootReducer'
import { createAppStore, store } from '@/data/store'
import { deepMerge } from '@/lib/deepMerge'
import { baseMockState } from './baseMockState'

type Overrides<State> = State extends unknown[]
  ? State
  : State extends object
    ? { [Field in keyof State]?: Overrides<State[Field]> }
    : State

type StateOverrides = Overrides<RootState>

let base: RootState | undefined

const mockState = (overrides?: StateOverrides): RootState =>
  deepMerge((base ??= deepMerge(store.getState(), baseMockState)), overrides)

/** Makes the next mocked store start from the current state of the app's store. */
export const clearMockStateCache = () => {
  base = undefined
}

/** Creates a separate store that works like the app's, including its RTK Query requests. */
export const createMockedStore = (overrides?: StateOverrides) => createAppStore(mockState(overrides))

/** Like `createMockedStore`, but without RTK Query and state checks. For tests that only render. */
export const createLightweightMockedStore = (overrides?: StateOverrides) =>
  configureStore({
    reducer: rootReducer,
    preloadedState: mockState(overrides),
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
    devTools: false,
  })
