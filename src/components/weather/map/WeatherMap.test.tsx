/*
 * Runs `WeatherMap` with a fake web view and a fake clock, to check how it moves between error and
 * map.
 */
import { act, render, screen } from '@testing-library/react'
import { WebView } from '@/platform/webView'
import { MAP_LOADED } from './pageScripts'
import { WeatherMap } from './WeatherMap'

// A `jest.fn`, so that the test can reach the props the web view received.
jest.mock('@/platform/webView', () => ({ WebView: jest.fn(() => 'page') }))
jest.mock('@/components/kit/ErrorScreen', () => ({ ConnectedErrorScreen: () => 'error' }))

/** Reports the size of each view as soon as it is rendered. */
window.ResizeObserver = class {
  constructor(private report: ResizeObserverCallback) {}
  /**
   * `WeatherMap` renders its web view after a layout event, so without this report there would be
   * no page.
   */
  observe(target: Element) {
    this.report([{ target } as ResizeObserverEntry], this)
  }
  unobserve() {}
  disconnect() {}
}

it('keeps a slow map below the error, and removes the error when the map has loaded', () => {
  jest.useFakeTimers()
  render(<WeatherMap latitude={47.65} longitude={-122.4} />)
  act(() => jest.advanceTimersByTime(15_000))
  expect(screen.getByText('error')).toBeTruthy()
  expect(screen.getByText('page')).toBeTruthy()

  // Takes `onMessage` from the latest render and plays the page's part by sending the message for
  // a loaded map.
  act(() => jest.mocked(WebView).mock.lastCall![0].onMessage!({ data: MAP_LOADED, origin: '' }))
  expect(screen.queryByText('error')).toBeNull()
})
