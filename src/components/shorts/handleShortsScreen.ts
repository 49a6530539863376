import { prefetchShortsSectionTeasersForNavigation } from '@/data/shorts'
import { pushAboveTabs, SCREENS, type ShortsParams } from '@/navigation'
import type { PressedStoryShort } from './StoryShortsScroller'

/** Opens the story shorts of a section at the given story, whose list is fetched meanwhile. */
export function handleShortsScreen(params: Omit<ShortsParams, 'path'>) {
  const { section, initialIndex, initialStoryUuid } = params
  if (section) void prefetchShortsSectionTeasersForNavigation({ section, initialIndex, initialStoryUuid })
  pushAboveTabs(SCREENS.SHORTS, params)
}

/** For the cards of a strip; `analyticsSection` tells where in the app it stands. */
export const openPressedShort =
  (analyticsSection: string) =>
  ({ section, initialIndex, storyUuid }: PressedStoryShort) =>
    handleShortsScreen({
      section,
      initialIndex,
      initialStoryUuid: storyUuid ?? undefined,
      analyticsSection,
    })
