import { Image } from 'expo-image'
import type { ComponentType } from 'react'
import type { IsPictureKept, PictureProps } from './types'

export type * from './types'

export const Picture = Image as ComponentType<PictureProps>

export const isPictureKept: IsPictureKept = (address) =>
  Image.getCachePathAsync(address).then(Boolean, () => false)
