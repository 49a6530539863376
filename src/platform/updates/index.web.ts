import { simulator } from '../simulator.web'
import type { AppUpdates } from './types'

let update: 'none' | 'available' | 'broken' = 'none'
simulator.on('update', (state) => {
  update = state as typeof update
})

/**
 * A web page is always up to date, so tests simulate an update with `window.platform.send('update', 'available')`, or
 * with 'broken' if the download should fail. The app finds the update when it next returns to the foreground.
 */
export const appUpdates: AppUpdates = {
  isAvailable: async () => update !== 'none',
  async download() {
    if (update === 'broken') throw new Error('The update cannot be downloaded')
  },
  restart: async () => location.reload(),
}
