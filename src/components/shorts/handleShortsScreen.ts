import { prefetchShortsSectionTeasersForNavigation } from '@/data/shorts'
import { pushAboveTabs, SCREENS, type ShortsParams } from '@/navigation'

/** Opens the story shorts of a section at the given story, whose list is fetched meanwhile. */
export function handleShortsScreen(params: Omit<ShortsParams, 'path'>) {
  const { section, initialIndex, initialStoryUuid } = params
  if (section) void prefetchShortsSectionTeasersForNavigation({ section, initialIndex, initialStoryUuid })
  pushAboveTabs(SCREENS.SHORTS, params)
}
