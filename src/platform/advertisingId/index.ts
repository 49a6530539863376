import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'
import { NO_ADVERTISING_ID, type AdvertisingId } from './types'

export { NO_ADVERTISING_ID }

export const advertisingId: AdvertisingId = {
  getId: async () => getAdvertisingId() ?? NO_ADVERTISING_ID,
  async canAsk() {
    const { granted, canAskAgain } = await getTrackingPermissionsAsync()
    return !granted && canAskAgain
  },
  async requestPermission() {
    await requestTrackingPermissionsAsync()
  },
}
