import { ERRORS } from '@/lib/errors'
import { openLink } from '@/navigation'
import type { RecommendationClick } from '@/platform/recommendations'

/** Opens a page of the station in the app. The recommendation service itself opens all other pages. */
export function openOwnPage({ isOrganic, clickUrl }: RecommendationClick) {
  if (isOrganic) openLink(clickUrl, ERRORS.TABOOLA_NAVIGATION)
}
