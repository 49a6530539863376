import type { IsPictureKept } from './types'

export * from './Picture.web'

/** Browsers don't reveal which images are cached. */
export const isPictureKept: IsPictureKept = async () => false
