/*
 * Reads the device's Android id and the app's name, with an empty string for no name.
 */
import { applicationName, getAndroidId } from 'expo-application'
import type { DeviceInfo } from './types'

export const deviceInfo: DeviceInfo = {
  getUniqueId: async () => getAndroidId(),
  getApplicationName: () => applicationName ?? '',
}
