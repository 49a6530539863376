import { simulator } from '../simulator.web'
import type { AppUpdates } from './types'

let update: 'none' | 'available' | 'broken' = 'none'
simulator.on('update', (state) => {
  update = state as typeof update
})

/**
 * A web page is always up to date, so a test simulates an update with `window.platform.send('update', 'available')`, or
 * "broken" for an update that can't be downloaded. The app finds it when it next returns to the foreground.
 */
export const appUpdates: AppUpdates = {
  isAvailable: async () => update !== 'none',
  async download() {
    if (update === 'broken') throw new Error('The update cannot be downloaded')
  },
  restart: async () => location.reload(),
}
