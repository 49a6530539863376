import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { getManifest } from '../manifest'
import { checkAddress } from './checkAddress'
import type { OpenUrl } from './types'

/** The system gives addresses of the station's site to this app, which has just sent them out. */
const wouldComeBack = ({ hostname }: URL) => hostname === getManifest()?.extra?.associatedDomain

/** Tells whether there is a browser that takes it. */
async function openInBrowser(url: string): Promise<boolean> {
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync()
  // A plain browser, which shows no page within another app, is never preferred.
  const browserPackage = preferredBrowserPackage ?? browserPackages[0]
  if (browserPackage) await openBrowserAsync(url, { browserPackage })
  return Boolean(browserPackage)
}

export const openUrl: OpenUrl = async (url) => {
  const address = checkAddress(url)
  const isOpen = wouldComeBack(address) && (await openInBrowser(address.href).catch(() => false))
  if (!isOpen) await Linking.openURL(address.href)
}
