import type { NetworkPicture } from './types'

/** Ignores `userAgent`: browsers send their own, and images with custom headers load more slowly. */
export const networkPicture: NetworkPicture = (uri) => ({ uri })
