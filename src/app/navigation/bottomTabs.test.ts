/*
 * Checks which icon a tab gets, which tabs show the video shorts, and when these replace Watch.
 * The first two are tested by calling functions with configured tabs, the last by a selector on
 * the real store with fake flags.
 */
import { selectBottomNavBarConfig, type BottomNavBarItem } from '@/config'
import { setVideoShortsEnabled } from '@/data/settings'
import { store } from '@/data/store'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { getIconUrl, mapConfigs, selectIsWatchReplaced, VideoShorts } from './bottomTabs'

// Jest hoists this above the imports, so the code under test reads the same fake flags that
// `serveOnly` sets.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const tabs = Object.fromEntries(selectBottomNavBarConfig().map((item) => [item.screenID, item]))
const withoutLive = { ...tabs.Watch!, liveFocusedUrlDark: undefined }
/**
 * One missing URL disables the signed-in pair, so even the focused tab, whose own URL exists, gets
 * its plain icon.
 */
const withOneSignedIn = { ...tabs.Me!, unfocusedSignInIconUrl: undefined }

type State = { live?: boolean; focused?: boolean; dark?: boolean; signedIn?: boolean }

// States that a row omits are false. The Me tab is handled before the live status, so `live` has
// no effect in its row.
test.each<[string, BottomNavBarItem, State]>([
  ['watch-focused', tabs.Watch!, { focused: true }],
  ['watch-live-light-unfocused', tabs.Watch!, { live: true }],
  ['watch-live-dark-focused', tabs.Watch!, { live: true, focused: true, dark: true }],
  ['watch-focused', withoutLive, { live: true, focused: true, dark: true }],
  ['weather-unfocused', tabs.Weather!, { live: true, signedIn: true }],
  ['me-check-focused', tabs.Me!, { signedIn: true, focused: true, live: true }],
  ['me-focused', withOneSignedIn, { signedIn: true, focused: true }],
])('selects the icon %s', (file, item, { live = false, focused = false, dark = false, signedIn = false }) => {
  // A string given to `toMatch` is a plain substring. The leading slash makes the whole file name
  // count.
  expect(getIconUrl(live, focused, item, dark, signedIn)).toMatch(`/${file}.svg`)
})

const clips = { ...tabs.Watch!, name: 'Clips', screenID: 'VideoShorts' }

// In the second row, `Clips` is dropped because its tab is disabled, and Watch takes over the
// video shorts.
test.each([
  [{ hasVideoShortsTab: true, isWatchReplaced: false }, ['Clips']],
  [{ hasVideoShortsTab: false, isWatchReplaced: true }, ['Watch']],
  [{ hasVideoShortsTab: false, isWatchReplaced: false }, []],
])('with %j, the video shorts are shown in the tabs %j', (places, expected) => {
  const shown = mapConfigs([tabs.Newsfeed!, tabs.Watch!, clips], places)
  expect(shown.filter(({ component }) => component === VideoShorts).map(({ name }) => name)).toEqual(expected)
})

// The reader's choice is on in each row, so the flags alone decide. A separate tab for the video
// shorts outweighs a visible toggle.
test.each([
  ['the toggle that brings Watch back is enabled', { ffShowVideoShortsToggle: true }, true],
  ['the flags have not loaded yet', {}, true],
  ['the toggle that brings Watch back is disabled', { ffShowVideoShortsToggle: false }, false],
  [
    'the video shorts have their own tab',
    { ffShowVideoShortsToggle: true, ffShowVideoShortsTab: true },
    false,
  ],
  [
    'the configuration overrides the toggle',
    { shortsToggleOverride: true, shortsToggleOverrideValue: true },
    true,
  ],
])('when %s (%j), the chosen video shorts replace the Watch tab: %p', async (_, flags, isReplaced) => {
  serveOnly(flags)
  await store.dispatch(setVideoShortsEnabled(true))
  expect(selectIsWatchReplaced(store.getState())).toBe(isReplaced)
})
