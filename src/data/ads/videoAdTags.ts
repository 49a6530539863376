export const VideoAdPosition = { PREROLL: 'preroll', MIDROLL: 'midroll', POSTROLL: 'postroll' } as const
export type VideoAdPosition = (typeof VideoAdPosition)[keyof typeof VideoAdPosition]

export const AdTagPage = { WATCH: 'watch', GALLERY: 'gallery', STORY: 'story', WEATHER: 'weather' } as const
export type AdTagPage = (typeof AdTagPage)[keyof typeof AdTagPage]

export const AdsVideoType = {
  VOD: 'VOD',
  LIVE_NATIONAL: 'Live-national',
  LIVE_EVENT: 'Live-event',
  LIVE_BROADCAST: 'Live-broadcast',
  LIVE_HEADLINE: 'Live-headline',
  SHORTS: 'vertical-video',
} as const
export type AdsVideoType = (typeof AdsVideoType)[keyof typeof AdsVideoType]

/** Position of a video in a story. */
export const AdsVideo = { HERO: 'Hero', VOD_EMBED: 'VODEmbed' } as const
export type AdsVideo = (typeof AdsVideo)[keyof typeof AdsVideo]

export const AdsAudio = { AD_TYPE: 'audio' } as const

/** Parameters of a video ad request that the screen provides. */
export type AdTagParams = {
  /** URL of the page that the video belongs to. `url` is the URL of the page that plays the video. */
  descriptionUrl?: string
  url?: string
  vpos?: VideoAdPosition
  adUnit?: string
  slug?: string
  page?: AdTagPage | 'videoshorts'
  /** Path of the section. */
  path?: string
  pos?: number
  vtype?: AdsVideoType
  /** Percent-encoded keywords. */
  kw?: string
  video?: AdsVideo
  width?: number
  height?: number
}
