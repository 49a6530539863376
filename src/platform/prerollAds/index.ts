/*
 * Asks the native module for ad tag parameters, and answers null when the module is absent or
 * returns nothing.
 */
import { NativeModules } from 'react-native'
import type { PrerollAds } from './types'

const native = () => NativeModules.QuorvexPrerollManager as PrerollAds | undefined

export const QuorvexPrerollManager: PrerollAds = {
  getQuorvexAdTagCustomParams: async (...request) =>
    (await native()?.getQuorvexAdTagCustomParams(...request)) ?? null,
}
