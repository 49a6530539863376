/*
 * Takes a lazy screen through a failed load, a retry and a second opening.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { retryEvents } from '@/data/connection/retryEvents'
import { store } from '@/data/store'
import { lazyScreen } from './lazyScreen'

test.each([
  ['when the reader taps Retry', () => fireEvent.click(screen.getByTestId('retry-button'))],
  ['when the network returns', () => act(() => retryEvents.announce())],
])('a screen that failed to load is loaded again %s, and later opens immediately', async (_, tryAgain) => {
  // Only the first call fails, so the two calls expected at the end are the failure and the retry.
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <Text>Settings</Text> })
  const Screen = lazyScreen(load)
  const open = () =>
    render(
      <Provider store={store}>
        <SafeAreaProvider>
          <Screen />
        </SafeAreaProvider>
      </Provider>,
    )
  const { unmount } = open()
  await screen.findByTestId('retry-button')
  tryAgain()
  await waitFor(() => screen.getByText('Settings'))

  // `getByText` does not wait, so the second opening has to show the screen in its first render,
  // from the component that `lazyScreen` kept.
  unmount()
  open()
  screen.getByText('Settings')
  expect(load).toHaveBeenCalledTimes(2)
})
