import { Platforms, selectFfEnableKetch, type selectCcpaConfig } from '@/config'
import { NetworkImpl } from '@/data/network'
import { stored } from '@/data/stored'
import { withDefault, recordOf, string } from '@/lib/parsers'
import { advertisingId } from '@/platform/advertisingId'
import { crashReporter } from '@/platform/crashReporter'
import { Screens } from '@/services/analytics'
import { attemptWithTimeout } from './attempt'

const LOCATION_TIMEOUT_MS = 10_000

type CcpaConfig = ReturnType<typeof selectCcpaConfig>
type UserLocation = { country: string; state: string; zip: string }
const locationResponse = recordOf({
  cust_params: recordOf({ bmg_country: withDefault(string, ''), bmg_state: string, bmg_zip: string }),
})

/** Stores the press handler for the buttons of a start-up dialog. The handler lets start-up continue. */
type StoreHandler = (handler: () => void) => void

const waitForReader = (showModal: () => void, storeHandler: StoreHandler) =>
  new Promise<void>((release) => {
    showModal()
    storeHandler(release)
  })

/** Location of the device according to the station group's gateway. Undefined if the gateway does not know it. */
export async function getUserLocation(url: string): Promise<UserLocation | undefined> {
  const response = await new NetworkImpl().fetchV2({ url, timeout: LOCATION_TIMEOUT_MS })
  const params = locationResponse(response)?.cust_params
  if (!params?.bmg_state || !params.bmg_zip) return undefined
  return { country: params.bmg_country, state: params.bmg_state, zip: params.bmg_zip }
}

const isNoticeOn = ({ modalEnabled }: CcpaConfig) => modalEnabled && !selectFfEnableKetch()

/**
 * Whether to show the notice about personalised ads. The reader sees it only once, and only where the law requires it.
 * If the gateway does not know the reader's location, the notice is also shown.
 */
export async function shouldShowCcpaModal(config: CcpaConfig): Promise<boolean> {
  if (!isNoticeOn(config)) return false
  if ((await stored.CCPA_HAS_SEEN_MODAL.get()) === 'true') return false

  const location = await getUserLocation(config.locationUrl)
  if (!location) return true
  const isRequired =
    config.requiredCountryList.includes(location.country) || config.requiredStateList.includes(location.state)
  if (isRequired) crashReporter().log(Screens.CCPA)
  return isRequired
}

export const ccpaModalSeen = () => stored.CCPA_HAS_SEEN_MODAL.set('true')

/**
 * Shows the notice about personalised ads and waits until the reader presses a button. The flags may have changed since
 * `isDue` was requested, so this function checks them again.
 */
export async function initCcpaCheck(
  isDue: Promise<boolean | undefined>,
  config: CcpaConfig,
  showModal: () => void,
  storeHandler: StoreHandler,
): Promise<void> {
  if ((await isDue) && isNoticeOn(config)) await waitForReader(showModal, storeHandler)
}

/** Without a list, every platform is allowed. */
export const isPlatformAllowed = (platforms?: string[]) => platforms?.includes(Platforms.ANDROID) ?? true

export async function initIdfaCheck(
  showModal: () => void,
  storeHandler: StoreHandler,
  platforms?: string[],
): Promise<void> {
  if (isPlatformAllowed(platforms) && (await attemptWithTimeout(advertisingId.canAsk)))
    await waitForReader(showModal, storeHandler)
}
