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

/** What an ad slot tells about its page. Its owner fills in what fits. */
export type TargetingInfo = {
  /** The page's path on the station's site. */
  path?: string
  /** One of `PAGE_TYPES`. */
  page?: string
  bundle_id?: string
  /** The ad's position on its page. */
  pos?: string
  /** The story's keywords. */
  kw?: string[]
  slug?: string
  video?: string
  appVersionId?: string
  driving_risk_score?: string
  dark_mode?: string
}

/** The sizes of a display ad. */
export const AdSize = {
  LARGE_BANNER: 'largeBanner',
  MEDIUM_RECTANGLE: 'mediumRectangle',
  BANNER: 'banner',
  FLEX: 'flex',
  LARGE_FLEX: 'largeFlex',
} as const

export type AdSize = (typeof AdSize)[keyof typeof AdSize]
