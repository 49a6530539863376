import { ERRORS } from '@/lib/errors'
import { openLink } from '@/navigation'
import type { RecommendationClick } from '@/platform/recommendations'

/** The pages of others are opened by the service itself. */
export function openOwnPage({ isOrganic, clickUrl }: RecommendationClick) {
  if (isOrganic) openLink(clickUrl, ERRORS.TABOOLA_NAVIGATION)
}
