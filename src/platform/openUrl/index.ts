import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { Linking } from 'react-native'
import { getManifest } from '../manifest'
import { checkAddress } from './checkAddress'
import type { OpenUrl } from './types'

/** The system gives addresses of the station's site to this app, which has just sent them out. */
const wouldComeBack = (url: string) => new URL(url).hostname === getManifest()?.extra?.associatedDomain

export const openUrl: OpenUrl = async (url) => {
  checkAddress(url)
  const browser = wouldComeBack(url) && (await getCustomTabsSupportingBrowsersAsync()).preferredBrowserPackage
  if (browser) await openBrowserAsync(url, { browserPackage: browser })
  else await Linking.openURL(url)
}
