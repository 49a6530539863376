/*
 * Keeps a random id in `localStorage`, so it lasts until that storage is cleared, and takes the
 * app's name from the manifest.
 */
import { getManifest } from '../manifest'
import type { DeviceInfo } from './types'

const KEY = 'deviceId'

export const deviceInfo: DeviceInfo = {
  async getUniqueId() {
    const id = localStorage.getItem(KEY) ?? crypto.randomUUID()
    localStorage.setItem(KEY, id)
    return id
  },
  getApplicationName: () => getManifest()?.name ?? '',
}
