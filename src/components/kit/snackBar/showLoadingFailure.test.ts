/*
 * Checks which texts `showLoadingFailure` chooses and what the bar's button does, by calling the
 * `closeCallback` that was passed to a mocked `showSnackBar`.
 */
import { linkToNetworkSettings } from '@/platform/systemSettings'
import { showLoadingFailure } from './showLoadingFailure'
import { showSnackBar } from './showSnackBar'

jest.mock('./showSnackBar', () => ({ showSnackBar: jest.fn() }))

jest.mock('@/platform/systemSettings', () => ({ linkToNetworkSettings: jest.fn() }))

it.each([
  [true, 'loadingError', 'retryCloseButton', [1, 0]],
  [false, 'connectionError', 'settingsCloseButton', [0, 1]],
])(
  'offers a retry if there was a response, otherwise the network settings (response: %s)',
  (hasAnswer, message, closeText, calls) => {
    const [retry, onClose] = [jest.fn(), jest.fn()]
    showLoadingFailure(hasAnswer, retry, onClose)
    const bar = jest.mocked(showSnackBar).mock.lastCall![0]
    expect(bar).toMatchObject({ message, closeText })
    bar.closeCallback!()
    const settings = jest.mocked(linkToNetworkSettings)
    // Call counts of `retry`, the settings link and `onClose`: with a response they are 1, 0, 1.
    // `onClose` runs in both cases.
    expect([retry, settings, onClose].map(({ mock }) => mock.calls.length)).toEqual([...calls, 1])
    settings.mockClear()
  },
)
