import { reloadAppAsync } from 'expo'
import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates'
import type { AppUpdates } from './types'

export const appUpdates: AppUpdates = {
  isAvailable: async () => (await checkForUpdateAsync()).isAvailable,
  async download() {
    await fetchUpdateAsync()
  },
  // In a build without updates, `reloadAsync` rejects. Restart with the current code instead.
  restart: () => reloadAsync().catch(() => reloadAppAsync()),
}
