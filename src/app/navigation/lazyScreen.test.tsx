import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { lazyScreen } from './lazyScreen'

test('a screen that does not load can be tried again, and is then there at once', async () => {
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <Text>Settings</Text> })
  const Screen = lazyScreen(load)
  const open = () =>
    render(
      <Provider store={store}>
        <Screen />
      </Provider>,
    )
  const { unmount } = open()
  fireEvent.click(await screen.findByTestId('retry-button'))
  await waitFor(() => screen.getByText('Settings'))

  unmount()
  open()
  screen.getByText('Settings')
  expect(load).toHaveBeenCalledTimes(2)
})
