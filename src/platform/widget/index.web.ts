import { simulator } from '../simulator.web'
import type { HomeScreenWidget } from './types'

const LAUNCH_URL = 'simulator.launchUrl'

let pendingUrl: string | null = null
simulator.on('widgetTappedInBackground', (url) => {
  pendingUrl = url as string
})
simulator.on('launchUrl', (url) => sessionStorage.setItem(LAUNCH_URL, url as string))

/**
 * The shared storage is part of the page's own, with "GROUP/KEY" as keys. A test taps the widget with
 * `window.platform.send(EVENT, url)`: "widgetTapped" while the app is in the foreground, "widgetTappedInBackground" for
 * its next return, "launchUrl" for the next load of the page.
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
