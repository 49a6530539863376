import { ShortsClickSection } from '@/services/analytics'
import {
  getAndClearOnboardingRenderedThisSession,
  getAndClearStoryShortsViewedCount,
  isStoryShortsVisitOpen,
  markStoryShortsEngagementHandledByToggle,
} from './engagementCounters'
import {
  sendStoryShortsEngagementAnalytics,
  sendStoryShortsToggleAnalytics,
  type ShortsView,
} from './shortsAnalytics'

export const shortsView = (isOn: boolean): ShortsView =>
  isOn ? ShortsClickSection.Shorts : ShortsClickSection.Classic

/**
 * Reports that the reader turned the story shorts on or off. If the reader was viewing the story shorts, also reports
 * the end of the visit.
 */
export function recordToggle(wasOn: boolean, isOnByDefault: boolean) {
  if (wasOn && isStoryShortsVisitOpen()) {
    sendStoryShortsEngagementAnalytics(
      getAndClearStoryShortsViewedCount(),
      'toggle',
      getAndClearOnboardingRenderedThisSession(),
    )
    markStoryShortsEngagementHandledByToggle()
  }
  sendStoryShortsToggleAnalytics({
    fromView: shortsView(wasOn),
    newView: shortsView(!wasOn),
    ldDefaultView: shortsView(isOnByDefault),
  })
}
