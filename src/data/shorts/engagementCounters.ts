// State of the current visit to the story shorts. The app reports a visit when the shorts disappear, or when the reader
// leaves the screen or the app. If the reader turns the shorts off, `ShortsToggle` reports the visit before the shorts
// disappear. `visit` then prevents a second report.

let visit: 'none' | 'open' | 'reported by toggle' = 'none'
let viewedStories = new Set<string>()
let wasOnboardingShown = false

export const openStoryShortsVisit = () => {
  visit = 'open'
}

/** Whether there is a visit that has not been reported yet. */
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

/** Call this after `ShortsToggle` has reported the visit, so that the screen does not report the visit again. */
export const markStoryShortsEngagementHandledByToggle = () => {
  visit = 'reported by toggle'
}

/** Ends the visit. Returns true if `ShortsToggle` has already reported the visit. */
export function getAndClearStoryShortsEngagementHandledByToggle(): boolean {
  const isHandled = visit === 'reported by toggle'
  visit = 'none'
  return isHandled
}
