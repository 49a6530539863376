import { selectPropertyConfigId } from '@/config'
import { convertFieldsToStrings, getAnalytics4, VideoEvents4 } from '@/services/analytics'

const INITIAL_PROGRESS = {
  content_position: 0,
  content_seeks: 0,
  content_pauses: 0,
  content_resumes: 0,
  content_mutes: 0,
}
type Counter = `content_${'seeks' | 'pauses' | 'resumes' | 'mutes'}`

/** Collects statistics about a clip while it is visible, and reports each viewing as one "video_play" event. */
export class ClipViewing {
  private content = { content_name: '', content_url: '' }
  private duration = 0
  private progress = { ...INITIAL_PROGRESS }

  describe(name: string, url: string) {
    this.content = { content_name: name, content_url: url }
  }

  setDuration(seconds: number) {
    this.duration = seconds
  }

  trackTime(seconds: number) {
    this.progress.content_position = seconds
  }

  count(name: Counter) {
    this.progress[name] += 1
  }

  /** Call this each time the clip starts to play. If the clip was paused before, this counts as a resume. */
  trackPlay() {
    if (this.progress.content_pauses > 0) this.count('content_resumes')
  }

  /** @param position Position of the clip in the pager, starting at 1. */
  report(position: number) {
    const played = this.duration > 0 ? this.progress.content_position / this.duration : 0
    const numbers = {
      content_duration: Math.round(this.duration),
      content_completion: Math.round(played * 100),
      ...this.progress,
      content_ad_errors: 0,
      content_shares: 0,
      list_position: position,
    }
    void getAnalytics4().logEvent(
      VideoEvents4.Play,
      { station: selectPropertyConfigId() },
      {
        ...this.content,
        content_id: '',
        content_type: 'video_shorts',
        content_status: 'video_shorts_impression',
        ...convertFieldsToStrings(numbers),
      },
    )
    this.progress = { ...INITIAL_PROGRESS }
  }
}
