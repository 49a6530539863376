/*
 * Checks when the privacy notice and the tracking prompt appear. Flags come from a fake module and
 * the gateway's reply from a spy on `fetchV2`, so each test sets the place and the configuration
 * itself.
 */
import { defaultRemoteConfig, selectCcpaConfig } from '@/config'
import { NetworkImpl } from '@/data/network'
import { advertisingId } from '@/platform/advertisingId'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { ccpaModalSeen, initIdfaCheck, shouldShowCcpaModal } from './privacyChecks'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const request = jest.spyOn(NetworkImpl.prototype, 'fetchV2')
const locate = (bmg_state: string, bmg_zip = '90012', bmg_country = 'US') =>
  request.mockResolvedValue({ cust_params: { bmg_country, bmg_state, bmg_zip } })

// Resetting the spy also clears its recorded calls, which the tests that expect no location
// request depend on.
beforeEach(() => {
  localStorage.clear()
  serveOnly()
  request.mockReset()
})

describe('the privacy notice', () => {
  it.each([
    { place: 'a state that requires it', location: ['CA'], shows: true },
    { place: 'another state', location: ['WA'], shows: false },
    { place: 'a country that requires it', location: ['ON', 'M5V', 'CA'], countries: ['CA'], shows: true },
    { place: 'an unknown place', location: ['WA', ''], shows: true },
  ])('is shown in $place: $shows', async ({ location, countries = [], shows }) => {
    locate(...(location as [string]))
    // With an empty country list, 'CA' in the first row can only match as a state. The third row
    // passes 'CA' as the country instead. The last row has an empty zip, so `getUserLocation`
    // returns undefined and the notice is shown without consulting the lists.
    const config = { ...selectCcpaConfig(), requiredCountryList: countries }
    expect(await shouldShowCcpaModal(config)).toBe(shows)
  })

  it.each([
    ['the consent service is used instead', () => serveOnly({ ffEnableKetch: true })],
    [
      'it is disabled',
      () => serveOnly({ ccpaConfig: { ...defaultRemoteConfig.ccpaConfig, modalEnabled: false } }),
    ],
    ['it has been seen', ccpaModalSeen],
  ])('does not request the location when %s', async (_, arrange) => {
    await arrange()
    expect(await shouldShowCcpaModal(selectCcpaConfig())).toBe(false)
    expect(request).not.toHaveBeenCalled()
  })

  // The boolean true is not equal to 'true', so the check goes on to the location and the notice
  // appears.
  it('counts as seen only if the string "true" is stored', async () => {
    await LocalStorageWrapper.set({ '@ccpa/HAS_SEEN_MODAL': true })
    locate('CA')
    expect(await shouldShowCcpaModal(selectCcpaConfig())).toBe(true)
  })
})

// An undefined list allows every platform, but an empty list allows none, because `includes` then
// returns false and `??` does not replace it.
test.each([
  { platforms: undefined, shows: true },
  { platforms: ['ios', 'android'], shows: true },
  { platforms: ['ios'], shows: false },
  { platforms: [], shows: false },
])('the tracking prompt is shown with the platforms $platforms: $shows', async ({ platforms, shows }) => {
  jest.spyOn(advertisingId, 'canAsk').mockResolvedValue(true)
  const showModal = jest.fn()
  // The second argument releases the wait at once, as if the reader had pressed a button. If it
  // only kept `release`, the promise would stay pending in the rows that show the prompt.
  await initIdfaCheck(showModal, (release) => release(), platforms)
  expect(showModal).toHaveBeenCalledTimes(shows ? 1 : 0)
})
