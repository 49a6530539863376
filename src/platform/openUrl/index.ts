import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { getManifest } from '../manifest'
import { parseSafeUrl } from './parseSafeUrl'
import type { OpenUrl } from './types'

/** Android opens URLs of the station's site in this app, so they would come straight back. */
const opensInThisApp = ({ hostname }: URL) => hostname === getManifest()?.extra?.associatedDomain

/** Opens the URL in a browser. Returns false if no browser was found. */
async function openInBrowser(url: string): Promise<boolean> {
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync()
  // Android only prefers browsers that can show a page within another app. Without one, use any browser.
  const browserPackage = preferredBrowserPackage ?? browserPackages[0]
  if (browserPackage) await openBrowserAsync(url, { browserPackage })
  return Boolean(browserPackage)
}

export const openUrl: OpenUrl = async (url) => {
  const address = parseSafeUrl(url)
  const isOpen = opensInThisApp(address) && (await openInBrowser(address.href).catch(() => false))
  if (!isOpen) await Linking.openURL(address.href)
}
