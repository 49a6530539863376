import { Image } from 'expo-image'
import type { ComponentType } from 'react'
import type { PictureProps } from './types'

export type * from './types'

export const Picture = Image as ComponentType<PictureProps>
