import { generateImageServicePath } from '@/lib/imageService'
import type { StoryImage } from './Story'

/** The 16:9 picture at a width in points. */
export const storyImageUrl = (
  media2Url: string,
  { large16x9Filename, useNewRendering }: Pick<StoryImage, 'large16x9Filename' | 'useNewRendering'>,
  width: number,
) =>
  media2Url +
  generateImageServicePath({ filename: large16x9Filename, width, dimensions: '16x9', useNewRendering })
