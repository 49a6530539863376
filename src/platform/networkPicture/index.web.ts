import type { NetworkPicture } from './types'

/** Browsers send their own user agent, and load images more slowly if the request has custom headers. */
export const networkPicture: NetworkPicture = (uri) => ({ uri })
