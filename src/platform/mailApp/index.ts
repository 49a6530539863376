import { startActivityAsync } from 'expo-intent-launcher'
import { openUrl } from '../openUrl'
import type { OpenMailApp } from './types'

const INBOX = {
  category: 'android.intent.category.APP_EMAIL',
  // In a window of its own, to which the reader can switch.
  flags: 0x10000000,
}

/** A mail app that does not say that it is one still opens an empty draft. */
export const openMailApp: OpenMailApp = async () => {
  await startActivityAsync('android.intent.action.MAIN', INBOX).catch(() => openUrl('mailto:'))
}
