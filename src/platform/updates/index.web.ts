import { simulator } from '../simulator.web'
import type { AppUpdates } from './types'

let update: 'none' | 'available' | 'broken' = 'none'
simulator.on('update', (state) => {
  update = state as typeof update
})

/**
 * A page is always the newest, so a test publishes the update: `window.platform.send('update', 'available')`,
 * or "broken" for one that cannot be downloaded. The app hears of it when it next comes to the front.
 */
export const appUpdates: AppUpdates = {
  isAvailable: async () => update !== 'none',
  async download() {
    if (update === 'broken') throw new Error('The update cannot be downloaded')
  },
  restart: async () => location.reload(),
}
