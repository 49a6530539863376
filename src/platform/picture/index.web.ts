import type { IsPictureKept } from './types'

export * from './Picture.web'

/** A browser tells no page what it has kept. */
export const isPictureKept: IsPictureKept = async () => false
