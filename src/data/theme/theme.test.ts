/*
 * Checks which styles and colours the theme selectors return for the light and the dark mode. The
 * colour scheme of the station comes from the build configuration, so it is mocked, while the mode
 * is set through the store. Several cases compare object identity, because components rely on
 * unchanged styles being the same object.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { untimedChecks } from '@tests/untimedChecks'
import * as buildConfig from '@/config/buildConfig'
import {
  colorSchemeFromAppearance,
  selectAppBackground,
  selectButtonThemeConfig,
  selectFeedThemeConfig,
  selectStatusBarBackgroundColor,
  selectStatusBarStyle,
  selectStatusColor,
  selectTheme,
  setSystemColorScheme,
  themeSlice,
} from '.'

const selectColorScheme = jest.spyOn(buildConfig, 'selectColorScheme')
// Runs before each test, so the green scheme of one test doesn't leak into the next.
beforeEach(() => selectColorScheme.mockReturnValue('blue'))

const createStore = () =>
  configureStore({
    reducer: combineReducers({ theme: themeSlice.reducer }),
    middleware: (getDefaultMiddleware) => getDefaultMiddleware(untimedChecks),
  })

test('a style group is the same object each time a mode is active', () => {
  const store = createStore()
  const light = selectFeedThemeConfig(store.getState())
  store.dispatch(setSystemColorScheme('light'))
  expect(selectFeedThemeConfig(store.getState())).toBe(light)

  store.dispatch(setSystemColorScheme('dark'))
  expect(selectFeedThemeConfig(store.getState()).feedScreenTheme.backgroundColor).toBe('#1A1A1A')

  store.dispatch(setSystemColorScheme('light'))
  // Back in light mode the first object must return, so a cache that remembers only the latest
  // mode would fail here.
  expect(selectFeedThemeConfig(store.getState())).toBe(light)
})

test('a green station keeps its colours in dark mode, but its status bar gets light text', () => {
  selectColorScheme.mockReturnValue('green')
  const store = createStore()
  const theme = selectTheme(store.getState())
  store.dispatch(setSystemColorScheme('dark'))
  const state = store.getState()
  // The mode has changed, so the selector computes again, yet it must arrive at the same theme
  // object.
  expect(selectTheme(state)).toBe(theme)
  expect(selectStatusBarStyle(state)).toBe('light-content')
  expect(selectStatusBarBackgroundColor(state)).toBe('#FFFFFF')
  expect(selectAppBackground(state)).toBe('#1A1A1A')
})

// The mixed spellings show that case doesn't matter for "new". Other statuses, even an empty one,
// get the second colour of the mode.
test.each([
  ['light', 'New', '#DC0000'],
  ['light', 'updated', '#CC4E00'],
  ['dark', 'NEW', '#FF3939'],
  ['dark', '', '#FF7000'],
] as const)('in %s mode the status "%s" is %s', (systemColorScheme, status, color) => {
  // The selector reads nothing but the mode, so a plain object can stand in for a store.
  expect(selectStatusColor({ theme: { systemColorScheme } }, status)).toBe(color)
})

test('returns undefined for a button type without styles', () => {
  const state = createStore().getState()
  expect(selectButtonThemeConfig(state, 'chip')).toHaveProperty('container')
  expect(selectButtonThemeConfig(state, 'pill')).toBeUndefined()
})

// Anything but "dark" counts as light, including a device that reports nothing.
test.each([
  ['dark', 'dark'],
  ['light', 'light'],
  ['unspecified', 'light'],
  [null, 'light'],
])('when the device reports %s, the mode is %s', (appearance, colorScheme) =>
  expect(colorSchemeFromAppearance(appearance)).toBe(colorScheme),
)
