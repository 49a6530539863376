/*
 * Tests how the push service is started and how analytics consent reaches it, using spies on the
 * push and analytics SDKs. A spy without a mocked result still calls the method beneath it.
 */
import { analyticsSdk } from '@/platform/analytics'
import { pushSdk } from '@/platform/push'
import { simulator } from '@/platform/simulator.web'
import { handleAirshipKetchConsent, initializeAirship } from '.'

beforeEach(() => jest.restoreAllMocks())

it('starts the push service and sends it the id of the analytics SDK', async () => {
  const credentials = { appKey: 'key', appSecret: 'secret' }
  const takeOff = jest.spyOn(pushSdk, 'takeOff')
  const associate = jest.spyOn(pushSdk, 'associateIdentifier')
  jest.spyOn(analyticsSdk, 'getAppInstanceId').mockResolvedValue('instance')
  expect(await initializeAirship(credentials)).toBe(true)
  expect(takeOff).toHaveBeenCalledWith(credentials)
  expect(associate).toHaveBeenCalledWith('ga4_instance_id', 'instance')

  // The id is sent without waiting and its rejection is swallowed, so the start still counts as
  // successful.
  jest.spyOn(analyticsSdk, 'getAppInstanceId').mockRejectedValue(new Error('no id'))
  expect(await initializeAirship(credentials)).toBe(true)

  takeOff.mockRejectedValue(new Error('no key'))
  expect(await initializeAirship(credentials)).toBe(false)
  // The array must match in length, so this also shows that the failed id above was not reported.
  expect(simulator.lists.errors).toMatchObject([{ message: 'no key' }])
})

// Only an explicit false disables analytics; without `purposes` the SDK is not called.
it.each([
  [{ purposes: { analytics: false } }, [[false]]],
  [{ purposes: { analytics: true } }, [[true]]],
  [{ purposes: {} }, [[true]]],
  [{}, []],
])('the consent %j switches the analytics of the push service: %j', async (consent, calls) => {
  const setAnalytics = jest.spyOn(pushSdk, 'setAnalyticsEnabled')
  await handleAirshipKetchConsent(consent)
  expect(setAnalytics.mock.calls).toEqual(calls)
})
