/*
 * Passes on links from React Native's `Linking`, unwrapping each event to its URL for the
 * listener.
 */
import { Linking } from 'react-native'
import type { IncomingUrl } from './types'

export const incomingUrl: IncomingUrl = {
  getLaunchUrl: () => Linking.getInitialURL(),
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
