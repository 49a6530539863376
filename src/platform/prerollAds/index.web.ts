/*
 * Builds the ad tag parameters from the zone id alone, and ignores the test flag.
 */
import type { PrerollAds } from './types'

export const QuorvexPrerollManager: PrerollAds = {
  getQuorvexAdTagCustomParams: async (zoneId) => (zoneId ? { qvx_zone: zoneId } : null),
}
