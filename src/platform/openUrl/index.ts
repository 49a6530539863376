import { Linking } from 'react-native'
import { checkAddress } from './checkAddress'
import type { OpenUrl } from './types'

export const openUrl: OpenUrl = async (url) => {
  checkAddress(url)
  await Linking.openURL(url)
}
