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

/** Where a video stands in a story. */
export const AdsVideo = { HERO: 'Hero', VOD_EMBED: 'VODEmbed' } as const
export type AdsVideo = (typeof AdsVideo)[keyof typeof AdsVideo]

export const AdsAudio = { AD_TYPE: 'audio' } as const

/** What a screen tells the ad server about a video. */
export type AdTagParams = {
  /** The page that the video belongs to, and the one that plays it. */
  descriptionUrl?: string
  url?: string
  vpos?: VideoAdPosition
  adUnit?: string
  slug?: string
  page?: AdTagPage | 'videoshorts'
  /** The section's path. */
  path?: string
  pos?: number
  vtype?: AdsVideoType
  /** Keywords, percent-encoded. */
  kw?: string
  video?: AdsVideo
  width?: number
  height?: number
}
