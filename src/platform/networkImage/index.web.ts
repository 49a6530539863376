import type { CreateImageSource } from './types'

/** Ignores `userAgent`: browsers send their own, and images with custom headers load more slowly. */
export const createImageSource: CreateImageSource = (uri) => ({ uri })
