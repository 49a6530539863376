import { render } from '@testing-library/react'
import type { WebViewProps as PageProps } from 'react-native-webview'
import type * as WebViews from '.'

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

it('asks for pages over plain http with https, but not again and again when their site leads back', () => {
  render(<onPhone.WebView source={{ uri: 'http://near.test/' }} />)
  expect(mockPage.source).toEqual({ uri: 'https://near.test/' })

  expect(mayStart('http://far.test/')).toBe(false)
  expect(mockRun).toHaveBeenLastCalledWith('location.assign("https://far.test/")')
  expect(mayStart('https://far.test/')).toBe(true)
  expect(mayStart('http://far.test/')).toBe(true)

  mockPage.onLoadStart?.({} as never)
  expect(mayStart('http://far.test/')).toBe(false)
})
