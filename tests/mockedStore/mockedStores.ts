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

/** The next mocked store starts from what the app's store holds by then. */
export const clearMockStateCache = () => {
  base = undefined
}

/** A store like the app's, queries included, for a test of its own. */
export const createMockedStore = (overrides?: StateOverrides) => createAppStore(mockState(overrides))

/** The same state without queries and without checks, for tests that only draw. */
export const createLightweightMockedStore = (overrides?: StateOverrides) =>
  configureStore({
    reducer: rootReducer,
    preloadedState: mockState(overrides),
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
    devTools: false,
  })
