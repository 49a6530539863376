/*
 * Checks that the `done` callback of the SDK's renewal request runs once the listeners have
 * settled: straight away for an empty set, and otherwise only after the slowest one, even if
 * another has rejected.
 */
import { NativeModules } from 'react-native'
import { OpenWeb } from 'react-native-openweb-sdk'
import { sdkListeners, startSdk } from './sdk'

jest.mock('react-native-openweb-sdk', () => {
  const authentication = { onDisplayAuthenticationFlow: jest.fn(), onRenewSSO: jest.fn() }
  return { OpenWeb: { manager: { setSpotId: jest.fn(), authentication } } }
})

test('calls the SDK back when all listeners are done, even without listeners or after a failure', async () => {
  NativeModules.OpenWebSdkModule = {}
  void startSdk('station')
  const { onRenewSSO } = OpenWeb.manager.authentication
  // Plays the SDK's part by calling the handler that `startSdk` registered; the promise resolves
  // when that handler calls `done`.
  const renew = () => new Promise<void>((done) => jest.mocked(onRenewSSO).mock.lastCall![0]('reader', done))
  await renew()

  let answer = () => {}
  sdkListeners.renewSSO.add(() => Promise.reject(new Error('No network')))
  sdkListeners.renewSSO.add(() => new Promise((end) => (answer = end)))
  const isOver = jest.fn()
  const renewal = renew().then(isOver)
  // Gives the rejection time to get through, so that a `done` called at the first failure would be
  // noticed.
  await new Promise(process.nextTick)
  expect(isOver).not.toHaveBeenCalled()
  answer()
  await renewal
})
