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
  /** Key of the visible story. Undefined while the visible page is not a story. */
  storyInView: string | undefined
}

const sendMetric = (name: string, value: number) =>
  trackEvent(name, { station: selectPropertyConfigId() }, value)

/**
 * Reports each visit to the story shorts: its duration, the number of viewed stories, and how it ended. A visit also
 * ends when the app enters the background, and a new one starts when the app returns.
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
    // If the reader has ended the visit with the shorts toggle, the toggle has reported the viewed stories.
    if (getAndClearStoryShortsEngagementHandledByToggle()) return
    // If the reader returned to the app at this story, the new visit has not counted it yet.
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
