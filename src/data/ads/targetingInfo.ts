export const PAGE_TYPES = {
  story: 'story',
  home: 'home',
  section: 'section',
  weather: 'weather',
  gallery: 'gallery',
  watch: 'watch',
  search: 'search',
  elections: 'elections',
  videoShorts: 'video_shorts',
} as const

/** Information about a page for the ad server. Each ad slot fills in the fields that apply. */
export type TargetingInfo = {
  /** Path of the page on the station's site. */
  path?: string
  /** One of `PAGE_TYPES`. */
  page?: string
  bundle_id?: string
  /** Position of the ad on its page. */
  pos?: string
  /** Keywords of the story. */
  kw?: string[]
  slug?: string
  video?: string
  appVersionId?: string
  driving_risk_score?: string
  dark_mode?: string
}

export const AdSize = {
  LARGE_BANNER: 'largeBanner',
  MEDIUM_RECTANGLE: 'mediumRectangle',
  BANNER: 'banner',
  FLEX: 'flex',
  LARGE_FLEX: 'largeFlex',
} as const

export type AdSize = (typeof AdSize)[keyof typeof AdSize]
