import type { AdsVideo, AdsVideoType } from '@/data/ads'
import type { StoryBodyTheme } from '../body/StoryBody.styles'

/** Returns the URL of the ad before a video, for the video's type and its place in the story. */
export type GenerateVideoAdTagUrl = (videoType: AdsVideoType, placement?: AdsVideo) => string

/** Data that embeds need from the story around them. */
export type EmbedSettings = {
  /** Base URL of the original images. */
  apiImageHost: string
  /** Base URL of the image service, which resizes images. */
  media2Url: string
  generateVideoAdTagUrl: GenerateVideoAdTagUrl
  /** Width of the space for the embed. In a quotation or a list, the space is narrower than the story. */
  width: number
  theme: Pick<StoryBodyTheme, 'backgroundColor' | 'caption'>
}
