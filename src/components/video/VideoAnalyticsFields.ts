/** Analytics fields of one viewing of a video. */
export type VideoAnalyticsFields = {
  content_name: string
  content_url: string
  /** Empty until the player knows the type. */
  content_type: '' | 'live' | 'vod'
  /** Length of the video in seconds. 0 for a live stream. */
  content_duration: number
  /** Playback position in seconds. 0 for a live stream. */
  content_position: number
  /** Playback position as a percentage of the duration. */
  content_completion: number
  content_id: string
  content_seeks: number
  content_pauses: number
  content_resumes: number
  content_mutes: number
  content_fullscreens: number
  content_shares: number
  /** Number of failed ads after which the app has started the video from its beginning. */
  content_ad_errors: number
  /**
   * - "video_impression": the reader has watched or skipped an ad.
   * - "video_ad": no ad was watched or skipped, and the reader has left the screen or the app.
   * - null: no ad was watched or skipped, and the video has ended or was replaced.
   */
  content_status: 'video_ad' | 'video_impression' | null
  /** Watched time, without ads and skipped parts. */
  video_seconds: number
  screen_path: string
}

export const emptyVideoFields: Readonly<VideoAnalyticsFields> = Object.freeze({
  content_name: '',
  content_url: '',
  content_type: '',
  content_duration: 0,
  content_position: 0,
  content_completion: 0,
  content_id: '',
  content_seeks: 0,
  content_pauses: 0,
  content_resumes: 0,
  content_mutes: 0,
  content_fullscreens: 0,
  content_shares: 0,
  content_ad_errors: 0,
  content_status: null,
  video_seconds: 0,
  screen_path: '',
})
