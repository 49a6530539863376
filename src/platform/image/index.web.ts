import type { IsImageCached } from './types'

export * from './PlatformImage.web'

/** Browsers don't reveal which images are cached. */
export const isImageCached: IsImageCached = async () => false
