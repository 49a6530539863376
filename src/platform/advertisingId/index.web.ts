/*
 * Simulates the advertising id and the tracking prompt in the browser. A switch in memory limits
 * tracking, while the mark that the prompt was shown is stored.
 */
import { createEvent } from '@/lib/createEvent'
import { simulator } from '../simulator.web'
import { NO_ADVERTISING_ID, type AdvertisingId } from './types'

export { NO_ADVERTISING_ID }

const ASKED = 'trackingPermissionAsked'
const DEMO_ID = '5f0d7c1e-3b52-4c8a-9a64-d1e80b7f2c36'

const change = createEvent()
let isLimited = false
/** `window.platform.send('adTrackingLimited', true)` simulates limited ad tracking in the system's settings. */
simulator.on('adTrackingLimited', (limited) => {
  isLimited = limited === true
  change.emit()
})

export const advertisingId: AdvertisingId = {
  getId: async () => (isLimited ? NO_ADVERTISING_ID : DEMO_ID),
  onChange: change.listen,
  // The mark survives a reload, so `canAsk` stays false until `localStorage` is cleared.
  canAsk: async () => localStorage.getItem(ASKED) === null,
  async requestPermission() {
    localStorage.setItem(ASKED, 'true')
    simulator.record('trackingPermission', 'asked')
  },
}
