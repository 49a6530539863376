import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates'
import type { AppUpdates } from './types'

export const appUpdates: AppUpdates = {
  isAvailable: async () => (await checkForUpdateAsync()).isAvailable,
  async download() {
    await fetchUpdateAsync()
  },
  restart: () => reloadAsync(),
}
