/*
 * Builds an image source with a converted URL. A missing or empty `userAgent` adds no `headers`
 * key.
 */
import { toNetworkUrl } from '../networkUrl'
import type { CreateImageSource } from './types'

export const createImageSource: CreateImageSource = (uri, userAgent) => ({
  uri: toNetworkUrl(uri),
  ...(userAgent && { headers: { 'User-Agent': userAgent } }),
})
