/*
 * Checks the colour variables that `useTheme` returns for a scheme name in light and dark mode,
 * and that they also reach the root element of the web page. `Appearance` is spied on, so a test
 * picks the mode before rendering and can replay a later change through the registered listener.
 */
import { act, renderHook } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Appearance } from 'react-native'
import { ThemeProvider, useTheme } from '.'

const getColorScheme = jest.spyOn(Appearance, 'getColorScheme')
const addChangeListener = jest.spyOn(Appearance, 'addChangeListener')

const renderTheme = (name: string) =>
  renderHook(useTheme, {
    wrapper: ({ children }: PropsWithChildren) => <ThemeProvider name={name}>{children}</ThemeProvider>,
  }).result

// The `green` row expects no primary colour, yet its background still follows the mode.
test.each([
  ['blue', 'dark', '#0192ED', '#1A1A1A'],
  ['Grey', 'light', '#333333', '#FFFFFF'],
  ['green', 'dark', undefined, '#1A1A1A'],
  ['purple', 'light', '#1F3F66', '#FFFFFF'],
] as const)('provides the colours of the %s scheme in %s mode', (name, mode, primary, background) => {
  getColorScheme.mockReturnValue(mode)
  const { current } = renderTheme(name)
  expect(current['--color-primary']).toBe(primary)
  expect(current['--color-background']).toBe(background)
})

test('the colours follow the device between light and dark mode, also on the web page around the app', () => {
  getColorScheme.mockReturnValue('light')
  const theme = renderTheme('blue')
  const pageBackground = () => document.documentElement.style.getPropertyValue('--color-background')
  expect(pageBackground()).toBe('#FFFFFF')

  getColorScheme.mockReturnValue('dark')
  // Calls the listener that was registered last, as the device would. The spy above already
  // returns the new mode, so both sources agree.
  act(() => addChangeListener.mock.lastCall![0]({ colorScheme: 'dark' }))
  expect(theme.current['--color-background']).toBe('#1A1A1A')
  expect(pageBackground()).toBe('#1A1A1A')
})

test('useTheme throws outside a provider', () => {
  // React logs errors thrown while rendering; this keeps the expected one out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  expect(() => renderHook(useTheme)).toThrow('useTheme must be used within ThemeProvider')
})
