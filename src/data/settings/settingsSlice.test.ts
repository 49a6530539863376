/*
 * Tests the settings slice in small stores that hold nothing else, with `localStorage` cleared
 * before each test. A restart is imitated by creating a second store and filling it from the same
 * storage. Remote flags are supplied by mocking `ld.get`, and the mocks are removed after each
 * test.
 */
import { configureStore } from '@reduxjs/toolkit'
import { untimedChecks } from '@tests/untimedChecks'
import { ld, type RemoteConfig } from '@/config'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import {
  DEFAULT_STATE,
  selectSetting,
  selectShortsEnabled,
  selectShortsToggleVisible,
  selectVideoShortsEnabled,
  selectVideoShortsToggleVisible,
  setSettings,
  setShortsEnabled,
  setToggleSetting,
  settingsSlice,
  syncSettingsData,
  toggleShortsEnabled,
  type SettingsConfigItem,
} from '.'

const createStore = () =>
  configureStore({
    reducer: { '@settings': settingsSlice.reducer },
    middleware: (getDefaultMiddleware) => getDefaultMiddleware(untimedChecks),
  })
/**
 * Gives the state as it would be after a launch: a new store has only the defaults, so whatever
 * differs from them was read from storage.
 */
const stateAfterStart = async () => {
  const store = createStore()
  await store.dispatch(syncSettingsData({}))
  return store.getState()['@settings']
}

/**
 * Builds a settings item in which only the id, type and value matter to these tests.
 */
const item = (id: string, type: SettingsConfigItem['type'], value: string | boolean): SettingsConfigItem => ({
  id,
  type,
  value,
  title: '',
  description: '',
  ffKey: '',
  analyticsLabel: '',
  order: 1,
})

beforeEach(() => localStorage.clear())
afterEach(() => jest.restoreAllMocks())

it('starts with the defaults and the given items when nothing is stored', async () => {
  const store = createStore()
  const settings = { a: item('a', 'LINK', 'https://www.example.com') }
  await store.dispatch(syncSettingsData(settings))
  expect(store.getState()['@settings']).toEqual({ ...DEFAULT_STATE, settings })
})

it.each([
  ['SHOW_WEATHER_WIDGET', true, 'showWeatherWidget', true],
  ['@settings/STORY_SHORTS_FEEDBACK_CHOICE', 'ask_me_later', 'storyShortsFeedbackChoice', 'ask_me_later'],
  ['@settings/STORY_SHORTS_FEEDBACK_CHOICE', '', 'storyShortsFeedbackChoice', null],
  [
    '@settings/STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP',
    12,
    'storyShortsFeedbackAskMeLaterTimestamp',
    12,
  ],
  [
    '@settings/STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP',
    '12',
    'storyShortsFeedbackAskMeLaterTimestamp',
    12,
  ],
  [
    '@settings/STORY_SHORTS_FEEDBACK_ASK_ME_LATER_TIMESTAMP',
    'x',
    'storyShortsFeedbackAskMeLaterTimestamp',
    null,
  ],
] as const)('reads %s %p back as %s %p', async (key, stored, field, value) => {
  // Writes the raw value under its storage key, bypassing the setters. `fetchStoredState` converts
  // nothing itself, so turning '12' into 12 is up to the `get` of the stored value.
  await LocalStorageWrapper.set({ [key]: stored })
  expect((await stateAfterStart())[field]).toBe(value)
})

it('keeps a choice after a restart, and the old value when saving fails', async () => {
  const store = createStore()
  await store.dispatch(toggleShortsEnabled())
  expect(selectShortsEnabled(store.getState())).toBe(true)
  expect((await stateAfterStart()).shortsEnabled).toBe(true)

  // From here on, saving fails. The setter saves before it returns its payload, so the rejected
  // thunk never reaches the reducer and the store keeps true.
  jest.spyOn(LocalStorageWrapper, 'set').mockRejectedValue(new Error('The disk is full'))
  await store.dispatch(setShortsEnabled(false))
  expect(selectShortsEnabled(store.getState())).toBe(true)
})

it('lets the remote configuration override both kinds of shorts', async () => {
  const served: Partial<RemoteConfig> = {
    shortsToggleOverride: true,
    shortsToggleOverrideValue: true,
    ffEnableShortsToggle: true,
    ffShowVideoShortsToggle: true,
  }
  // The mock looks in `served` at each call, so changing that object later in the test changes the
  // flags at once.
  jest.spyOn(ld, 'get').mockImplementation((key) => served[key] as never)
  // Both shorts fields are false in this state. The true values below can come only from the
  // override.
  const state = createStore().getState()

  expect([selectShortsEnabled(state), selectVideoShortsEnabled(state)]).toEqual([true, true])
  expect([selectShortsToggleVisible(), selectVideoShortsToggleVisible()]).toEqual([false, false])

  // The override value is still true but no longer counts. The selectors return the reader's own
  // false again, and the toggles become visible.
  served.shortsToggleOverride = false
  expect([selectShortsEnabled(state), selectVideoShortsEnabled(state)]).toEqual([false, false])
  expect([selectShortsToggleVisible(), selectVideoShortsToggleVisible()]).toEqual([true, true])
})

it.each([
  ['toggle', false, 'fulfilled', false],
  ['toggle', 'true', 'rejected', true],
  ['link', 'https://new.example', 'fulfilled', 'https://new.example'],
  ['unknown', false, 'fulfilled', undefined],
])('changes the item %s to %p: %s', async (id, value, outcome, expected) => {
  const store = createStore()
  store.dispatch(
    setSettings({
      toggle: item('toggle', 'TOGGLE', true),
      link: item('link', 'LINK', 'https://old.example'),
    }),
  )
  // Dispatching an async thunk resolves even when the thunk throws, so the outcome has to be read
  // from `meta.requestStatus`.
  const { meta } = await store.dispatch(setToggleSetting({ id, value }))
  expect(meta.requestStatus).toBe(outcome)
  // The rejected string 'true' leaves the toggle at its old value, the link takes its new URL, and
  // the unknown id creates no item.
  expect(selectSetting(store.getState(), id)?.value).toBe(expected)
})
