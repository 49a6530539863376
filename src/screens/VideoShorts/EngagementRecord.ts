import { selectPropertyConfigId } from '@/config'
import { Events4, getAnalytics4 } from '@/services/analytics'

/** How a visit to the video shorts ended: the reader left the app (`CLOSE`) or opened another screen (`NAVIGATE`). */
export const DimensionValues = { CLOSE: 'close', NAVIGATE: 'navigate' } as const

/** Counts what the reader does during one visit to the video shorts, for analytics. */
export class EngagementRecord {
  private readonly seen = new Set<number>()
  private videos = 0
  private hasSeenOnboarding = false

  trackVideoSeen(index: number) {
    this.videos += 1
    this.seen.add(index)
  }

  trackOnboarding() {
    this.hasSeenOnboarding = true
  }

  sendAnalytics(exit: (typeof DimensionValues)[keyof typeof DimensionValues]) {
    void getAnalytics4().logEvent(
      Events4.VideoShortsEngagement,
      { station: selectPropertyConfigId() },
      {
        engagement_videos: this.videos,
        engagement_depth: String(this.seen.size),
        engagement_exit: exit,
        onboarding_seen: String(this.hasSeenOnboarding),
      },
    )
    this.reset()
  }

  reset() {
    this.seen.clear()
    this.videos = 0
    this.hasSeenOnboarding = false
  }
}
