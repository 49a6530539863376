import type { NetworkPicture } from './types'

export const networkPicture: NetworkPicture = (uri, userAgent) =>
  userAgent ? { uri, headers: { 'User-Agent': userAgent } } : { uri }
