/** What is told of one viewing of a video. */
export type VideoAnalyticsFields = {
  content_name: string
  content_url: string
  /** Empty until the player knows. */
  content_type: '' | 'live' | 'vod'
  /** In seconds; 0 for a live stream. */
  content_duration: number
  /** Where the video stands, in seconds; 0 for a live stream. */
  content_position: number
  /** How much of it that is, in per cent. */
  content_completion: number
  content_id: string
  content_seeks: number
  content_pauses: number
  content_resumes: number
  content_mutes: number
  content_fullscreens: number
  content_shares: number
  /** Ads that failed and made the content start again. */
  content_ad_errors: number
  /** "video_impression" once an ad has been seen or skipped; "video_ad" when a viewing is left without one. */
  content_status: 'video_ad' | 'video_impression' | null
  /** Watched time. */
  video_seconds: number
  screen_path: string
}

/** What the reader, or a failed ad, has done during a viewing, and how often. */
export const noCounts = {
  content_seeks: 0,
  content_pauses: 0,
  content_resumes: 0,
  content_mutes: 0,
  content_fullscreens: 0,
  content_shares: 0,
  content_ad_errors: 0,
}

export const emptyVideoFields: Readonly<VideoAnalyticsFields> = Object.freeze({
  content_name: '',
  content_url: '',
  content_type: '',
  content_duration: 0,
  content_position: 0,
  content_completion: 0,
  content_id: '',
  ...noCounts,
  content_status: null,
  video_seconds: 0,
  screen_path: '',
})
