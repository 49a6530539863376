import { linkToNetworkSettings } from '@/platform/systemSettings'
import { showLoadingFailure } from './showLoadingFailure'
import { showSnackBar } from './showSnackBar'

jest.mock('./showSnackBar', () => ({ showSnackBar: jest.fn() }))

it('offers what may help', () => {
  const retry = jest.fn()
  showLoadingFailure(true, retry)
  showLoadingFailure(false, retry)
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
