import { generateImageServicePath } from '@/lib/imageService'
import type { StoryImage } from './Story'

/** URL of the story's 16:9 image for a width in density-independent pixels. */
export const storyImageUrl = (
  media2Url: string,
  { large16x9Filename, useNewRendering }: Pick<StoryImage, 'large16x9Filename' | 'useNewRendering'>,
  width: number,
) =>
  media2Url +
  generateImageServicePath({ filename: large16x9Filename, width, dimensions: '16x9', useNewRendering })
