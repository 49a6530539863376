import { selectAdUnitRoot, selectPropertyConfigId } from '@/config'
import type { Player } from '@/platform/player'
import { getAnalytics4, VideoEvents4 } from '@/services/analytics'
import { analyticsSchema } from './analyticsSchema'
import { emptyVideoFields, type VideoAnalyticsFields } from './VideoAnalyticsFields'
import { WatchedTime } from './WatchedTime'

export type Video = { url: string; title: string; uuid?: string }
type Counter = `content_${'seeks' | 'pauses' | 'resumes' | 'mutes' | 'fullscreens' | 'shares' | 'ad_errors'}`
type OnFields = (fields: VideoAnalyticsFields) => void

const summaryOf = ({ content_type, content_status, content_duration }: VideoAnalyticsFields) =>
  [content_type, content_status, content_duration].join('|')

/** Collects the analytics fields of the current viewing in a player, and logs each viewing once as "video_play". */
export class VideoAnalytics {
  private fields: VideoAnalyticsFields = emptyVideoFields
  private readonly watched = new WatchedTime()
  private isReported = false
  isInAd = false
  private onFields?: OnFields
  private lastSummary = ''

  constructor(
    private readonly player: Player,
    private readonly screenName: string,
  ) {}

  /** Sets the callback that receives all fields whenever the video's type, status or duration changes. */
  listen(onFields?: OnFields) {
    this.onFields = onFields
  }

  get isLive() {
    return this.fields.content_type === 'live'
  }

  get position() {
    return this.fields.content_position
  }

  /** Starts a new viewing when a source is loaded. Reports the previous viewing first, if the video was watched. */
  startViewing({ url, title, uuid = '' }: Video) {
    if (this.watched.getAccumulatedSeconds() > 0) this.report(this.fields.content_status)
    this.watched.reset()
    this.isReported = this.isInAd = false
    this.change({ ...emptyVideoFields, content_url: url, content_name: title, content_id: uuid })
  }

  /** Gets the source's type and duration from the player. Ignores the result if the source has changed meanwhile. */
  async loadContentInfo() {
    const { content_url: url } = this.fields
    const [isLive, duration] = await Promise.all([this.player.isLive(), this.player.getDuration()])
    if (this.fields.content_url !== url) return
    this.change({
      content_type: isLive ? 'live' : 'vod',
      content_duration: Number.isFinite(duration) ? duration : 0,
    })
  }

  trackPlay(time: number) {
    const isStart = this.isVod && time === 0
    if (this.isInAd || isStart) return
    this.count('content_resumes')
    if (this.isVod) this.change({ content_position: time })
  }

  trackPlaying = (time: number) => this.watched.trackPlay(time)

  trackPause(time: number) {
    this.watched.trackPause()
    if (this.isInAd) return
    this.count('content_pauses')
    if (this.isVod) this.change({ content_position: time })
  }

  trackTime(time: number) {
    if (this.isInAd) return
    this.watched.trackTimeChange(time)
    if (this.isVod && this.fields.content_duration > 0)
      this.change({ ...this.getPositionFields(time), video_seconds: this.watched.getAccumulatedSeconds() })
  }

  async trackSeek() {
    if (!this.isVod) return
    this.count('content_seeks')
    const { content_url: url } = this.fields
    const time = await this.player.getCurrentTime()
    if (this.fields.content_url === url) this.change(this.getPositionFields(time))
  }

  trackAdStart() {
    this.isInAd = true
  }

  trackAdEnd(isSeen: boolean) {
    this.isInAd = false
    if (isSeen) this.change({ content_status: 'video_impression' })
  }

  count(name: Counter) {
    this.change({ [name]: this.fields[name] + 1 })
  }

  handleEnd() {
    this.watched.trackPause()
    this.report(this.fields.content_status)
    // A replay starts from the beginning.
    this.change({ content_position: 0 })
  }

  /** Logs the collected fields when the reader leaves the app or the screen. */
  handleLeave() {
    if (this.watched.getAccumulatedSeconds() > 0) this.report(this.fields.content_status ?? 'video_ad')
  }

  /** Starts a new viewing when the reader returns to the app, if the previous viewing has already been reported. */
  handleReturn() {
    if (!this.isReported) return
    this.watched.reset()
    this.isReported = false
  }

  private get isVod() {
    return this.fields.content_type === 'vod'
  }

  private getPositionFields(time: number) {
    const { content_duration: duration } = this.fields
    return {
      content_position: time,
      content_completion: duration > 0 ? Math.round((time * 100) / duration) : 0,
    }
  }

  private change(fields: Partial<VideoAnalyticsFields>) {
    this.fields = { ...this.fields, ...fields }
    const summary = summaryOf(this.fields)
    if (!this.fields.content_type || summary === this.lastSummary) return
    this.lastSummary = summary
    this.onFields?.(this.fields)
  }

  private report(status: VideoAnalyticsFields['content_status']) {
    if (this.isReported) return
    this.isReported = true
    const event = analyticsSchema({
      ...this.fields,
      content_status: status,
      screen_path: selectAdUnitRoot(),
      video_seconds: this.watched.getAccumulatedSeconds(),
    })
    if (!event) return
    const place = { station: selectPropertyConfigId(), screen_type: this.screenName, screen: this.screenName }
    void getAnalytics4().logEvent(VideoEvents4.Play, place, event)
  }
}
