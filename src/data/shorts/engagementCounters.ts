// State of the current visit to the story shorts. A visit ends when the reader leaves the screen or the app, or turns
// the shorts off with `ShortsToggle`. Turning them off also closes the screen, so `visit` prevents a second report.

let visit: 'none' | 'open' | 'reported by toggle' = 'none'
let viewedStories = new Set<string>()
let wasOnboardingShown = false

export const openStoryShortsVisit = () => {
  visit = 'open'
}

/** Whether there is a visit whose end has not been reported yet. */
export const isStoryShortsVisitOpen = () => visit === 'open'

/** Counts stories by key, because a story's position changes when items are added or removed above it. */
export const addStoryShortViewed = (key: string) => void viewedStories.add(key)

export function getAndClearStoryShortsViewedCount(): number {
  const { size } = viewedStories
  viewedStories = new Set()
  return size
}

export const setOnboardingRenderedThisSession = () => {
  wasOnboardingShown = true
}

export function getAndClearOnboardingRenderedThisSession(): boolean {
  const wasShown = wasOnboardingShown
  wasOnboardingShown = false
  return wasShown
}

/** Call this after `ShortsToggle` has reported the end of the visit, so that the screen does not report it again. */
export const markStoryShortsEngagementHandledByToggle = () => {
  visit = 'reported by toggle'
}

/** Ends the visit. Returns whether `ShortsToggle` has already reported its end. */
export function getAndClearStoryShortsEngagementHandledByToggle(): boolean {
  const isHandled = visit === 'reported by toggle'
  visit = 'none'
  return isHandled
}
