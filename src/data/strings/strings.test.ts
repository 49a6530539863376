/*
 * Checks the string table in a store that holds nothing else: switching languages, finding texts
 * by path and keeping the ad labels stable. The last test compares the snack bar keys with the
 * table.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { untimedChecks } from '@tests/untimedChecks'
import { usEnglishStrings } from '@/theme/usEnglishStrings'
import {
  actions,
  getString,
  NAMESPACE,
  selectAdStrings,
  selectAllStrings,
  setLanguage,
  SNACKBAR_STRING_OPTIONS,
  stringsReducer,
} from '.'

const createStore = () =>
  configureStore({
    reducer: combineReducers({ [NAMESPACE]: stringsReducer }),
    middleware: (getDefaultMiddleware) => getDefaultMiddleware(untimedChecks),
  })

// "constructor" exists on every plain object, so a lookup that doesn't check for own keys would
// find a function instead of a table.
test.each(['default', 'us-es', 'constructor', ''])(
  'the language code "%s" selects the English strings',
  (code) => {
    const store = createStore()
    // Puts in another table first. Otherwise the store would hold the English one from the start
    // and the test would prove nothing.
    store.dispatch(actions.setLanguage({ ...usEnglishStrings, code: 'other' }))
    store.dispatch(setLanguage(code))
    expect(store.getState()[NAMESPACE]).toBe(usEnglishStrings)
  },
)

test('the ad labels are the same object until the string table changes', () => {
  const store = createStore()
  const texts = selectAdStrings(store.getState())
  expect(texts).toEqual({
    advertisement: 'Advertisement',
    sponsored: 'Sponsored',
    broughtToYouBy: 'brought to you by',
  })
  store.dispatch(setLanguage('default'))
  expect(selectAdStrings(store.getState())).toBe(texts)
  // The texts are equal but the `strings` object is new, and that alone makes the selector build
  // new labels.
  store.dispatch(actions.setLanguage({ ...usEnglishStrings, strings: { ...usEnglishStrings.strings } }))
  expect(selectAdStrings(store.getState())).not.toBe(texts)
})

test.each([
  ['feed.footer.button', 'BACK TO TOP'],
  [['errorScreen', 'title'], 'ERROR'],
  ['feed.header.button', undefined],
  ['feed.footer.button.length', undefined],
])('returns the string at %s', (path, text) => {
  expect(getString(createStore().getState(), path)).toBe(text)
})

// Sorted, because only the set of keys matters and not their order.
test('the snack bar has a key for each of its strings', () => {
  const { snackBar } = selectAllStrings(createStore().getState())
  expect(Object.values(SNACKBAR_STRING_OPTIONS).sort()).toEqual(Object.keys(snackBar).sort())
})
