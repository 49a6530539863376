/*
 * Covers both values of the flag: true offers the given retry behind the close button, false the
 * link to the network settings. Calls are compared in order, so the two calls cannot swap.
 */
import { showSnackBar } from '@/components/kit/snackBar'
import { linkToNetworkSettings } from '@/platform/systemSettings'
import { showTopicFailure } from './showTopicFailure'

jest.mock('@/components/kit/snackBar', () => ({ showSnackBar: jest.fn() }))

it('offers what may help', () => {
  const retry = jest.fn()
  showTopicFailure(true, retry)
  showTopicFailure(false, retry)
  expect(jest.mocked(showSnackBar).mock.calls).toMatchObject([
    [{ message: 'loadingError', closeText: 'retryCloseButton', closeCallback: retry }],
    [
      {
        message: 'connectionError',
        closeText: 'settingsCloseButton',
        closeCallback: linkToNetworkSettings,
      },
    ],
  ])
})
