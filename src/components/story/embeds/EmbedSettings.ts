import type { AdsVideo, AdsVideoType } from '@/data/ads'
import type { StoryBodyTheme } from '../body/StoryBody.styles'

/** Gives the address of the ad before a video, by what the video is and where it stands. */
export type GenerateVideoAdTagUrl = (videoType: AdsVideoType, placement?: AdsVideo) => string

/** What the embeds need of the story around them. */
export type EmbedSettings = {
  /** The host of the story's own pictures, and the service that resizes them. */
  apiImageHost: string
  media2Url: string
  generateVideoAdTagUrl: GenerateVideoAdTagUrl
  /** The room that the text leaves at this place: in a quotation or a list it is less. */
  width: number
  theme: Pick<StoryBodyTheme, 'backgroundColor' | 'caption'>
}
