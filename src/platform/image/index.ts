import { Image } from 'expo-image'
import type { ComponentType } from 'react'
import type { IsImageCached, PlatformImageProps } from './types'

export type * from './types'

export const PlatformImage = Image as ComponentType<PlatformImageProps>

export const isImageCached: IsImageCached = (url) => Image.getCachePathAsync(url).then(Boolean, () => false)
