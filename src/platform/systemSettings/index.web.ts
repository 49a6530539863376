import { askForPushPermission } from '../push/index.web'
import { simulator } from '../simulator.web'
import type { OpenSettingsPage } from './types'

const record = (page: string) => simulator.record('openedSettings', page)

/** Web pages can't open the browser's settings, so the call is only recorded. */
export const linkToNetworkSettings: OpenSettingsPage = () => record('network')

/** Asks for the permission in a dialog. Then acts as if the reader had changed it in the phone's settings. */
export const linkToNotificationSettings: OpenSettingsPage = async () => {
  record('notifications')
  const isAllowed = await askForPushPermission()
  simulator.send('appState', 'background')
  simulator.send('pushPermission', isAllowed)
  simulator.send('appState', 'active')
}
