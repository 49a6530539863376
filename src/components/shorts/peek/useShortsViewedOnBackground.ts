import { useEffect, useEffectEvent, useRef } from 'react'
import { selectPropertyConfigId, trackEvent } from '@/config'
import {
  addStoryShortViewed,
  getAndClearOnboardingRenderedThisSession,
  getAndClearStoryShortsEngagementHandledByToggle,
  getAndClearStoryShortsViewedCount,
  openStoryShortsVisit,
  sendStoryShortsEngagementAnalytics,
} from '@/data/shorts'
import { appState } from '@/platform/appState'

type Visit = {
  isFocused: boolean
  /** The key of the story in front; none while another kind of page is there. */
  storyInView: string | undefined
}

const sendMetric = (name: string, value: number) =>
  trackEvent(name, { station: selectPropertyConfigId() }, value)

/**
 * Reports each visit to the story shorts: how long it was, how many stories were seen, how it ended. The app's way
 * into the background ends a visit, its return begins the next.
 */
export function useShortsViewedOnBackground({ isFocused, storyInView }: Visit) {
  const startedAt = useRef<number>(undefined)

  const trackShortViewed = useEffectEvent(() => {
    if (storyInView !== undefined) addStoryShortViewed(storyInView)
  })
  useEffect(() => {
    if (isFocused) trackShortViewed()
  }, [isFocused, storyInView])

  const begin = () => {
    startedAt.current = Date.now()
    openStoryShortsVisit()
  }
  const end = useEffectEvent((exit: 'navigated_away' | 'app_closed') => {
    if (startedAt.current === undefined) return
    sendMetric('story_shorts_time_on_screen', Math.round((Date.now() - startedAt.current) / 1000))
    startedAt.current = undefined
    // The switch has told the rest itself.
    if (getAndClearStoryShortsEngagementHandledByToggle()) return
    // One visit may follow another at the same story.
    trackShortViewed()
    const depth = getAndClearStoryShortsViewedCount()
    if (exit === 'app_closed') sendMetric('story_shorts_viewed_count', depth)
    sendStoryShortsEngagementAnalytics(depth, exit, getAndClearOnboardingRenderedThisSession())
  })

  useEffect(() => {
    if (!isFocused) return
    begin()
    const stop = appState.onChange((state) => {
      if (state === 'background') end('app_closed')
      else if (state === 'active' && startedAt.current === undefined) begin()
    })
    return () => {
      stop()
      end('navigated_away')
    }
  }, [isFocused])
}
