import { simulator } from '../simulator.web'
import type { HomeScreenWidget } from './types'

const LAUNCH_URL = 'simulator.launchUrl'

let pendingUrl: string | null = null
simulator.on('widgetTappedInBackground', (url) => {
  pendingUrl = url as string
})
simulator.on('launchUrl', (url) => sessionStorage.setItem(LAUNCH_URL, url as string))

/**
 * Uses `localStorage` in place of the storage that the app shares with its widget. A test simulates a tap on the widget
 * with `window.platform.send(event, url)`. The events are:
 *
 *     widgetTapped              a tap while the app is in the foreground
 *     widgetTappedInBackground  a tap while the app is in the background
 *     launchUrl                 a tap while the app is closed: reload the web page to start the app
 */
export const homeScreenWidget: HomeScreenWidget = {
  readShared: async (group, key) => localStorage.getItem(`${group}/${key}`),
  writeShared: async (group, key, text) => localStorage.setItem(`${group}/${key}`, text),
  reload: () => simulator.record('widget', 'reload'),
  async getInitialUrl() {
    const url = sessionStorage.getItem(LAUNCH_URL)
    sessionStorage.removeItem(LAUNCH_URL)
    return url
  },
  async getPendingWidgetUrl() {
    const url = pendingUrl
    pendingUrl = null
    return url
  },
  onTeaserTapped: (listener) => simulator.on('widgetTapped', (url) => listener(url as string)),
}
