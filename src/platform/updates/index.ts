import { reloadAppAsync } from 'expo'
import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates'
import type { AppUpdates } from './types'

export const appUpdates: AppUpdates = {
  isAvailable: async () => (await checkForUpdateAsync()).isAvailable,
  async download() {
    await fetchUpdateAsync()
  },
  // A build that takes no updates starts with the code it has.
  restart: () => reloadAsync().catch(() => reloadAppAsync()),
}
