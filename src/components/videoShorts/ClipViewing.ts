import { selectPropertyConfigId } from '@/config'
import { convertFieldsToStrings, getAnalytics4, VideoEvents4 } from '@/services/analytics'

const NOTHING_YET = {
  content_position: 0,
  content_completion: 0,
  content_seeks: 0,
  content_pauses: 0,
  content_resumes: 0,
  content_mutes: 0,
}
type Counter = `content_${'seeks' | 'pauses' | 'resumes' | 'mutes'}`

/** Keeps the record of a clip while it is in view, and reports each such time once as "video_play". */
export class ClipViewing {
  private content = { content_name: '', content_url: '', content_duration: 0 }
  private progress = { ...NOTHING_YET }

  describe(name: string, url: string) {
    Object.assign(this.content, { content_name: name, content_url: url })
  }

  setDuration(seconds: number) {
    this.content.content_duration = Math.round(seconds)
  }

  trackTime(seconds: number) {
    const { content_duration: duration } = this.content
    this.progress.content_position = seconds
    this.progress.content_completion = duration > 0 ? Math.round((seconds * 100) / duration) : 0
  }

  count(name: Counter) {
    this.progress[name] += 1
  }

  /** The clip plays; after a pause that counts too. */
  trackPlay() {
    if (this.progress.content_pauses > 0) this.count('content_resumes')
  }

  /** @param position The clip's place in the pager, from 1. */
  report(position: number) {
    const { content_name, content_url, content_duration } = this.content
    const numbers = {
      content_duration,
      ...this.progress,
      content_ad_errors: 0,
      content_shares: 0,
      list_position: position,
    }
    void getAnalytics4().logEvent(
      VideoEvents4.Play,
      { station: selectPropertyConfigId() },
      {
        content_name,
        content_url,
        content_id: '',
        content_type: 'video_shorts',
        content_status: 'video_shorts_impression',
        ...convertFieldsToStrings(numbers),
      },
    )
    this.progress = { ...NOTHING_YET }
  }
}
