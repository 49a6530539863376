// What the reader does during one visit to the story shorts. The list, the onboarding, the switch and the
// report of the viewing time share it, so that one event closes each visit.

let visit: 'none' | 'open' | 'told by the switch' = 'none'
let viewedStories = new Set<string>()
let wasOnboardingShown = false

export const openStoryShortsVisit = () => {
  visit = 'open'
}

/** Nobody has told yet how the visit of this moment ended. */
export const isStoryShortsVisitOpen = () => visit === 'open'

/** By its key, as the place of a story changes with what comes and goes before it. */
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

/** The switch has told of the end of this visit: whoever sees the reader leave tells nothing more. */
export const markStoryShortsEngagementHandledByToggle = () => {
  visit = 'told by the switch'
}

/** The visit is over then. */
export function getAndClearStoryShortsEngagementHandledByToggle(): boolean {
  const isHandled = visit === 'told by the switch'
  visit = 'none'
  return isHandled
}
