import { simulator } from '../simulator.web'
import type { OpenSettingsPage } from './types'

/** Web pages can't open the browser's settings, so the call is only recorded. */
const record = (page: string) => simulator.record('openedSettings', page)

export const linkToNetworkSettings: OpenSettingsPage = () => record('network')

export const linkToNotificationSettings: OpenSettingsPage = () => record('notifications')
