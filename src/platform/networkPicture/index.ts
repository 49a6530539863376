/*
 * Builds an image source with a converted address, and adds headers only for a non-empty
 * `userAgent`.
 */
import { networkAddress } from '../networkAddress'
import type { NetworkPicture } from './types'

export const networkPicture: NetworkPicture = (uri, userAgent) => ({
  uri: networkAddress(uri),
  ...(userAgent && { headers: { 'User-Agent': userAgent } }),
})
