import { localAddress } from '../localServices/localAddress'
import type { NetworkPicture } from './types'

export const networkPicture: NetworkPicture = (uri, userAgent) => ({
  uri: localAddress(uri),
  ...(userAgent && { headers: { 'User-Agent': userAgent } }),
})
