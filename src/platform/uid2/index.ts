/*
 * Forwards calls to the native `UID2` module. Without that module, `generateIdentity` resolves to
 * undefined and `getAdvertisingToken` to null.
 */
import { NativeModules } from 'react-native'
import type { Uid2 } from './types'

const native = () => NativeModules.UID2 as Uid2 | undefined

export const UID2Client: Uid2 = {
  generateIdentity: async (...request) => native()?.generateIdentity(...request),
  getAdvertisingToken: async () => (await native()?.getAdvertisingToken()) ?? null,
}
