import type { NetworkPicture } from './types'

/** A browser sends its own user agent; any header would only make it load pictures the slow way. */
export const networkPicture: NetworkPicture = (uri) => ({ uri })
