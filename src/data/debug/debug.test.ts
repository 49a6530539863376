/*
 * Tests the debug overrides together with their storage. Each test that needs a store creates a
 * new one, while `localStorage` is shared and therefore cleared before each test. Thunks change
 * the state at once and return a promise for the write, so the tests look at the state first and
 * at the storage after awaiting.
 */
import { configureStore } from '@reduxjs/toolkit'
import { untimedChecks } from '@tests/untimedChecks'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import {
  brakmontOrganicParam,
  brakmontSponsoredParam,
  createTaboolaParamsFromDebugMatrix,
  debugSlice,
  DEFAULT_STATE,
  initialize,
  resetDebugState,
  selectDebugTaboolaParamsList,
  selectWatchSource,
  selectWatchSourceDebugState,
  setIsDebugging,
  setStorySource,
  setTeaserSource,
  setWatchSource,
  SOURCE,
  type DebugState,
} from '.'

/**
 * The key has to equal the slice's name, because the slice's selectors and the thunks' state type
 * look for the state there.
 */
const createStore = () =>
  configureStore({
    reducer: { '@debug': debugSlice.reducer },
    middleware: (getDefaultMiddleware) => getDefaultMiddleware(untimedChecks),
  })
const stored = () => LocalStorageWrapper.get<DebugState>('@debug')

/**
 * A new store has no memory of earlier changes, so whatever differs from the defaults here was
 * read from storage.
 */
async function stateAfterStart() {
  const store = createStore()
  await store.dispatch(initialize())
  return store.getState()['@debug']
}

beforeEach(() => localStorage.clear())

it('restores the stored overrides, with defaults for missing fields', async () => {
  expect(await stateAfterStart()).toEqual(DEFAULT_STATE)
  await LocalStorageWrapper.set({ '@debug': { isDebugging: true } })
  expect(await stateAfterStart()).toEqual({ ...DEFAULT_STATE, isDebugging: true })
})

it('applies changes immediately and stores all changes made in a row', async () => {
  const { dispatch, getState } = createStore()
  dispatch(setStorySource(SOURCE.MOCK))
  // The writes start without waiting for each other. If each began from the same old stored value,
  // the last one would erase the others.
  const writes = [dispatch(setTeaserSource(SOURCE.MOCK)), dispatch(setWatchSource(SOURCE.MOCK))]
  writes.push(dispatch(setIsDebugging(true)))
  const changed = { teaserSource: SOURCE.MOCK, watchSource: SOURCE.MOCK, isDebugging: true }
  expect(getState()['@debug']).toMatchObject({ ...changed, storySource: SOURCE.MOCK })

  await Promise.all(writes)
  // `storySource` is back to its default here although the state has `MOCK`: its setter is a plain
  // action that doesn't write to storage.
  expect(await stored()).toEqual({ ...DEFAULT_STATE, ...changed })
})

it('stores the defaults when a reset directly follows a change', async () => {
  const { dispatch, getState } = createStore()
  await Promise.all([dispatch(setTeaserSource(SOURCE.MOCK)), dispatch(resetDebugState())])
  expect(getState()['@debug']).toEqual(DEFAULT_STATE)
  expect(await stored()).toEqual(DEFAULT_STATE)
})

it('uses the mock source for Watch only while debugging is on', () => {
  const state = (isDebugging: boolean) => ({
    '@debug': { ...DEFAULT_STATE, isDebugging, watchSource: SOURCE.MOCK },
  })
  expect(selectWatchSource(state(false))).toBe(SOURCE.NETWORK)
  expect(selectWatchSourceDebugState(state(false))).toBe(SOURCE.MOCK)
  expect(selectWatchSource(state(true))).toBe(SOURCE.MOCK)
})

const invalid = { mode: '', publisher: '', pageType: '', placement: '', targetType: '' }

// The last row shows that `isInvalid` wins over `isSponsored`.
it.each([
  [false, false, brakmontOrganicParam],
  [true, false, brakmontSponsoredParam],
  [false, true, invalid],
  [true, true, invalid],
])('creates a placement from the row [%p, %p]', (isSponsored, isInvalid, params) => {
  expect(createTaboolaParamsFromDebugMatrix([[isSponsored, isInvalid]])).toEqual([params])
})

it('keeps the list of placements until the matrix changes', () => {
  const list = selectDebugTaboolaParamsList({ '@debug': DEFAULT_STATE })
  // The copied state still holds the same matrix array, which is what the memoized selector
  // compares. `toBe` is needed, since `toEqual` would also accept a new, equal list.
  expect(selectDebugTaboolaParamsList({ '@debug': { ...DEFAULT_STATE, isDebugging: true } })).toBe(list)
})
