import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { getManifest } from '../manifest'
import { parseSafeUrl } from './parseSafeUrl'
import type { OpenUrl } from './types'

/** Whether Android would open the URL in this app instead of a browser. It does so for URLs of the station's site. */
const opensInThisApp = ({ hostname }: URL) => hostname === getManifest()?.extra?.associatedDomain

/** Opens the URL in a browser. Returns false if no browser was found. */
async function openInBrowser(url: string): Promise<boolean> {
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync()
  // `preferredBrowserPackage` is missing if no browser supports Custom Tabs. Use any other browser then.
  const browserPackage = preferredBrowserPackage ?? browserPackages[0]
  if (browserPackage) await openBrowserAsync(url, { browserPackage })
  return Boolean(browserPackage)
}

export const openUrl: OpenUrl = async (url) => {
  const safeUrl = parseSafeUrl(url)
  const isOpen = opensInThisApp(safeUrl) && (await openInBrowser(safeUrl.href).catch(() => false))
  if (!isOpen) await Linking.openURL(safeUrl.href)
}
