import { prefetchShortsSectionTeasersForNavigation } from '@/data/shorts'
import { pushAboveTabs, SCREENS, type ShortsParams } from '@/navigation'
import type { PressedStoryShort } from './StoryShortsScroller'

/** Opens the story shorts of a section at the given story. The section's stories start to load at the same time. */
export function handleShortsScreen(params: Omit<ShortsParams, 'path'>) {
  const { section, initialIndex, initialStoryUuid } = params
  if (section) void prefetchShortsSectionTeasersForNavigation({ section, initialIndex, initialStoryUuid })
  pushAboveTabs(SCREENS.SHORTS, params)
}

/** Creates a press handler for the cards of a strip. `analyticsSection` is the name of the strip in analytics. */
export const openPressedShort =
  (analyticsSection: string) =>
  ({ section, initialIndex, storyUuid }: PressedStoryShort) =>
    handleShortsScreen({
      section,
      initialIndex,
      initialStoryUuid: storyUuid ?? undefined,
      analyticsSection,
    })
