/*
 * Checks how the phone version of the web view answers load requests, links to new windows and
 * messages about sound. A mock stands in for the native view: it keeps its latest props in
 * `mockPage` and records injected scripts in `mockRun`. The tests render the component, play the
 * page's part by calling those props, and check the answers, scripts and callbacks that follow.
 */
import { render } from '@testing-library/react'
import type { WebViewProps as PageProps } from 'react-native-webview'
import type * as WebViews from '.'

/**
 * Replaced on every render, so read a callback from here when it is needed. A copy taken before a
 * `rerender` would still use the old props. Jest lets the mock factory use outer variables because
 * their names start with `mock`.
 */
let mockPage: PageProps
const mockRun = jest.fn()
jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: PageProps & { ref: { current: object } }) {
    mockPage = props
    ref.current = { injectJavaScript: mockRun }
    return null
  },
}))

const onPhone = jest.requireActual<typeof WebViews>('./index.tsx')
const mayStart = (url: string) => mockPage.onShouldStartLoadWithRequest!({ url } as never)

it('loads http pages with https, but only once if the site redirects back to http', () => {
  render(<onPhone.WebView source={{ uri: 'http://near.test/' }} />)
  expect(mockPage.source).toEqual({ uri: 'https://near.test/' })

  expect(mayStart('http://far.test/')).toBe(false)
  expect(mockRun).toHaveBeenLastCalledWith('location.assign("https://far.test/")')
  expect(mayStart('https://far.test/')).toBe(true)
  // The same http URL is now let through, because its https form has just been tried. Refusing it
  // again would send the page round in circles. The load start below ends this exception.
  expect(mayStart('http://far.test/')).toBe(true)

  mockPage.onLoadStart?.({} as never)
  expect(mayStart('http://far.test/')).toBe(false)
})

it('opens a link that asks for a new window in the same view, unless `onOpenWindow` is given', () => {
  const tapLink = (targetUrl: string) => mockPage.onOpenWindow!({ nativeEvent: { targetUrl } } as never)
  const onOpenWindow = jest.fn()
  const openOutside = jest.fn()
  const page = { source: { html: '' }, openOutside }
  const { rerender } = render(<onPhone.WebView {...page} />)
  tapLink('https://far.test/')
  expect(mockRun).toHaveBeenLastCalledWith('location.assign("https://far.test/")')

  mockRun.mockClear()
  rerender(<onPhone.WebView {...page} onOpenWindow={onOpenWindow} />)
  tapLink('https://far.test/')
  tapLink('tel:5550100')
  expect(mockRun).not.toHaveBeenCalled()
  expect([onOpenWindow.mock.calls, openOutside.mock.calls]).toEqual([
    [['https://far.test/']],
    [['tel:5550100']],
  ])
})

it('stops sound that may not be heard, unless the reader has just started it and `onHeard` is given', () => {
  const onHeard = jest.fn()
  const source = { html: '<video></video>' }
  const rest = 'window.restSound && restSound()'
  const tell = (data: string) => mockPage.onMessage!({ nativeEvent: { data, url: '' } } as never)
  const { rerender } = render(<onPhone.WebView source={source} mayBeHeard onHeard={onHeard} />)
  mockRun.mockClear()
  tell('sound:false')
  expect(mockRun).not.toHaveBeenCalled()

  rerender(<onPhone.WebView source={source} mayBeHeard={false} onHeard={onHeard} />)
  expect(mockRun.mock.calls).toEqual([[rest]])
  tell('sound:true')
  expect(onHeard).toHaveBeenCalledTimes(1)
  tell('sound:false')
  rerender(<onPhone.WebView source={source} mayBeHeard={false} />)
  tell('sound:true')
  // The three scripts come from the change of `mayBeHeard` to false, from `sound:false`, and from
  // `sound:true` once `onHeard` is gone. The last rerender adds none, as `mayBeHeard` stays false.
  expect(mockRun.mock.calls).toEqual([[rest], [rest], [rest]])
})
