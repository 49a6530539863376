/*
 * Checks the initial state of both kinds of mocked store, and how `createMockedStore` caches the
 * state of the app's store.
 */
import {
  selectIsDebugging,
  selectStorySource,
  selectTeaserSource,
  selectWatchSource,
  setFeedIsInError,
  SOURCE,
} from '@/data/debug'
import { store } from '@/data/store'
import { clearMockStateCache, createLightweightMockedStore, createMockedStore } from '.'

it.each([createMockedStore, createLightweightMockedStore])(
  'starts as a developer build with built-in videos and stories, and applies the overrides of a test',
  (create) => {
    const state = create().getState()
    expect(selectIsDebugging(state)).toBe(true)
    expect([selectWatchSource, selectStorySource, selectTeaserSource].map((select) => select(state))).toEqual(
      [SOURCE.MOCK, SOURCE.MOCK, SOURCE.NETWORK],
    )
    const overridden = create({ '@debug': { isDebugging: false } }).getState()
    // The override leaves `watchSource` at `MOCK`, yet the selector returns `NETWORK` once
    // debugging is off. The story source does not depend on that switch.
    expect(selectWatchSource(overridden)).toBe(SOURCE.NETWORK)
    expect(selectStorySource(overridden)).toBe(SOURCE.MOCK)
  },
)

it("caches the state of the app's store until the cache is cleared, and never changes that store", () => {
  const hasError = () => createMockedStore().getState()['@debug'].feedIsInError
  // The first store fills the cache while the app's store has no error yet, so this has to come
  // before the dispatch to `store`.
  createMockedStore().dispatch(setFeedIsInError(true))
  expect(store.getState()['@debug'].feedIsInError).toBe(false)

  store.dispatch(setFeedIsInError(true))
  expect(hasError()).toBe(false)
  clearMockStateCache()
  expect(hasError()).toBe(true)
})
