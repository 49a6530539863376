/*
 * Tests the shared analytics instance with spies on the SDK, so the assertions see the arguments
 * that reach it. The flags come from a fake that `serveOnly` fills, and the state of the shorts
 * comes from a function passed to `connectAnalyticsState`. Both are reset before each test, to no
 * running experiment and enabled shorts, so a test only sets what it changes.
 */
import { analyticsSdk } from '@/platform/analytics'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { connectAnalyticsState, getAnalytics4 } from '.'

// Jest moves this call above the imports, so the analytics code already gets the fake flags when
// it loads.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const analytics = getAnalytics4()
const sent = jest.spyOn(analyticsSdk, 'logEvent')
/**
 * `logEvent` sets these two last, so a caller can't override them.
 */
const fixed = { service: 'Android App', site_type: 'NEWS' }
const noExperiment = { content_exp: '', content_exp_var: '' }
/**
 * The only group covers 100 percent, so the value is `red` for every installation.
 */
const colours = {
  isExperimentRunning: true,
  name: 'colours',
  groups: [{ name: 'only', percentage: 100, value: 'red' }],
}

beforeEach(() => {
  // Without this, `mock.calls` would still contain the events of earlier tests.
  sent.mockClear()
  serveOnly({ experimentConfig: { ...colours, isExperimentRunning: false } })
  connectAnalyticsState(() => true)
})

// Each row holds `params`, `extra` and the expected differences from the fixed parameters. Only a
// screen class in `extra` is normalized: a blank one is dropped there, while `a/` in `params`
// keeps its slash.
test.each([
  ['no parameters', {}, undefined, {}],
  ['a station', { station: 'kpal' }, undefined, { station: 'KPAL' }],
  ['an empty station', { station: '' }, undefined, { station: '' }],
  ['a parameter that is given twice', { screen: 'a' }, { screen: 'b' }, { screen: 'b' }],
  ['a screen class', {}, { screen_class: 'https://a.test/news/?page=2' }, { screen_class: '/news' }],
  ['a blank screen class', {}, { screen_class: ' ' }, {}],
  ['a screen class among the parameters', { screen_class: 'a/' }, undefined, { screen_class: 'a/' }],
  ['its own service', { service: 'x' }, { site_type: 'y' }, {}],
])('an event with %s is sent with all required parameters', async (_, params, extra, expected) => {
  await analytics.logEvent('event', params, extra)
  expect(sent.mock.calls).toEqual([['event', { ...noExperiment, ...expected, ...fixed }]])
})

describe('experiments', () => {
  const shortsFlags = { ffExperimentActive: true, ffShortsToggleDefaultOn: false }
  const colourParams = { content_exp: 'colours', content_exp_var: 'red' }

  // The shorts parameters are added after those of the running experiment and overwrite the same
  // keys. A blank name is left out, so `colours` remains, but the variant still changes from `red`
  // to `Classic`.
  test.each([
    ['the running experiment', { experimentConfig: colours }, colourParams],
    [
      'the experiment of the shorts flags instead of the running one',
      { experimentConfig: colours, ...shortsFlags, ffExperimentName: ' shorts ' },
      { content_exp: 'shorts', content_exp_var: 'Classic', content_exp_var_current: 'Shorts' },
    ],
    [
      'the name of the running experiment if the shorts flags have none',
      { experimentConfig: colours, ...shortsFlags, ffExperimentName: ' ' },
      { content_exp: 'colours', content_exp_var: 'Classic', content_exp_var_current: 'Shorts' },
    ],
  ])('an event contains %s', async (_, flags, expected) => {
    serveOnly(flags)
    await analytics.logEvent('event', {})
    expect(sent).toHaveBeenCalledWith('event', { ...expected, ...fixed })
  })

  test('the group is empty if it cannot be read', async () => {
    serveOnly({ experimentConfig: { ...colours, name: 'unreadable' } })
    // The event is still sent, because `withExperimentAnalytics` catches the failed read.
    jest.spyOn(LocalStorageWrapper, 'get').mockRejectedValueOnce(new Error('No storage'))
    await analytics.logEvent('event', {})
    expect(sent).toHaveBeenCalledWith('event', {
      content_exp: 'unreadable',
      content_exp_var: '',
      ...fixed,
    })
  })

  test('the state is only read after the caller has returned', async () => {
    serveOnly({ experimentConfig: { ...colours, isExperimentRunning: false }, ...shortsFlags })
    let reducing = true
    connectAnalyticsState(() => {
      if (reducing) throw new Error('A reducer is running')
      return false
    })
    // `logEvent` runs up to its first `await` and returns, so `reducing` is false before the state
    // is read. Reading the state ahead of that `await` would throw here.
    const logged = analytics.logEvent('app_open', {})
    reducing = false
    await logged
    expect(sent.mock.lastCall?.[1]).toMatchObject({ content_exp_var_current: 'Classic' })
  })
})

test("callers don't notice a failure of the SDK", async () => {
  // The function is async so that it returns a rejected promise, which is what `.catch` in the
  // class handles.
  const down = async () => {
    throw new Error('The SDK failed')
  }
  sent.mockImplementationOnce(down)
  jest.spyOn(analyticsSdk, 'setUserId').mockImplementationOnce(down)
  jest.spyOn(analyticsSdk, 'setUserProperty').mockImplementationOnce(down)
  // No assertion is needed: if one of these promises were rejected, the test would fail.
  await analytics.logEvent('event', {})
  await analytics.setUserId('1')
  await analytics.setUserProperty('logged_in', 'true')
})

describe('consent', () => {
  const collection = jest.spyOn(analyticsSdk, 'setCollectionEnabled')
  const consent = jest.spyOn(analyticsSdk, 'setConsent')
  const purposes = { analytics: true, targeted_advertising: false, essential_services: true }

  test('updates collection and the consent types, even if one of them fails', async () => {
    // Each SDK call has its own `catch`, so the consent types are still set after this failure.
    collection.mockRejectedValueOnce(new Error('The SDK failed'))
    await analytics.setConsent({ purposes })
    expect(collection).toHaveBeenCalledWith(true)
    expect(consent).toHaveBeenCalledWith({
      analytics_storage: true,
      ad_storage: false,
      ad_user_data: false,
      ad_personalization: false,
    })
  })

  test('changes nothing if the answer for any purpose is missing', async () => {
    // `beforeEach` only clears the spy for events, so the calls of the previous test are removed
    // here.
    collection.mockClear()
    consent.mockClear()
    await analytics.setConsent({ purposes: null })
    await analytics.setConsent({ purposes: { ...purposes, essential_services: undefined } })
    expect(collection).not.toHaveBeenCalled()
    expect(consent).not.toHaveBeenCalled()
  })
})
