import { renderHook } from '@testing-library/react'
import { connectDeepLinks, type navigationRef } from '@/navigation'
import { analyticsSdk } from '@/platform/analytics'
import { pushSdk } from '@/platform/push'
import {
  fetchNotificationData,
  handleAirshipKetchConsent,
  handlePN,
  initializeAirship,
  useNotificationListenerSetup,
} from '.'

const opened: string[] = []
connectDeepLinks(async (url) => {
  opened.push(url)
})

const hold = (notificationUrl?: string) =>
  handlePN(fetchNotificationData({ notificationUrl, timeReceived: '1' }), false)

beforeEach(() => {
  opened.length = 0
  jest.restoreAllMocks()
})

describe('a notification opened while the app starts', () => {
  const site = 'https://www.example.com'

  it('waits for the navigator', async () => {
    const completeInit = jest.fn()
    const setup = (current: unknown) => ({
      initComplete: false,
      completeInit,
      navigation: { current } as typeof navigationRef,
      baseSiteUrl: site,
    })
    const { rerender } = renderHook(useNotificationListenerSetup, { initialProps: setup(null) })
    await Promise.resolve()
    expect(completeInit).not.toHaveBeenCalled()
    rerender(setup({}))
    await Promise.resolve()
    expect(completeInit).toHaveBeenCalledTimes(1)
  })

  it.each([
    ['news/x', `${site}/news/x`],
    ['/news/x', `${site}/news/x`],
    [`${site}/news/x`, `${site}/news/x`],
    ['https://other.example/x', 'https://other.example/x'],
  ])('opens %s as %s, once', (received, link) => {
    hold(received)
    expect(opened).toEqual([])
    handlePN(null, true)
    handlePN(fetchNotificationData({ notificationUrl: received, timeReceived: '1' }), true)
    expect(opened).toEqual([link])
  })

  it('gives way to a later one', () => {
    hold('/first')
    hold('/second')
    handlePN(null, true)
    expect(opened).toEqual([`${site}/second`])
  })
})

it('makes no opened notification of an empty record', () => {
  expect(fetchNotificationData(undefined)).toBeNull()
  expect(fetchNotificationData({})).toBeNull()
  expect(fetchNotificationData({ timeReceived: '1' })).toMatchObject({ NOTIFICATION_URL: '' })
})

it('starts the push service, and knows the reader there by the id of the analytics', async () => {
  const credentials = { appKey: 'key', appSecret: 'secret' }
  const takeOff = jest.spyOn(pushSdk, 'takeOff')
  const associate = jest.spyOn(pushSdk, 'associateIdentifier')
  jest.spyOn(analyticsSdk, 'getAppInstanceId').mockResolvedValue('instance')
  expect(await initializeAirship(credentials)).toBe(true)
  expect(takeOff).toHaveBeenCalledWith(credentials)
  expect(associate).toHaveBeenCalledWith('ga4_instance_id', 'instance')

  jest.spyOn(analyticsSdk, 'getAppInstanceId').mockRejectedValue(new Error('no id'))
  expect(await initializeAirship(credentials)).toBe(true)

  takeOff.mockRejectedValue(new Error('no key'))
  expect(await initializeAirship(credentials)).toBe(false)
})

it.each([
  [{ purposes: { analytics: false } }, [[false]]],
  [{ purposes: { analytics: true } }, [[true]]],
  [{ purposes: {} }, [[true]]],
  [{}, []],
])('after the consent %j the push service counts: %j', async (consent, calls) => {
  const setAnalytics = jest.spyOn(pushSdk, 'setAnalyticsEnabled')
  await handleAirshipKetchConsent(consent)
  expect(setAnalytics.mock.calls).toEqual(calls)
})
