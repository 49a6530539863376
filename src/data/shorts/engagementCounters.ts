// What the reader did during one visit to the story shorts. The list, the onboarding, the switch and the
// report of the viewing time share it, so that one event closes each visit.

let viewedPositions = new Set<number>()
let wasOnboardingShown = false
let isHandledByToggle = false

export const addStoryShortViewed = (position: number) => void viewedPositions.add(position)

export function getAndClearStoryShortsViewedCount(): number {
  const { size } = viewedPositions
  viewedPositions = new Set()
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
  isHandledByToggle = true
}

export function getAndClearStoryShortsEngagementHandledByToggle(): boolean {
  const isHandled = isHandledByToggle
  isHandledByToggle = false
  return isHandled
}
