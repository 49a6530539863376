import { useCallback } from 'react'
import { openTeaserLink } from '@/components/feed/openTeaserLink'
import type { PressedTeaser } from '@/components/feed/useOpenTeaser'
import { setActiveTeaserData, type SectionConfig } from '@/data/feeds'
import { useAppDispatch } from '@/data/hooks'
import { isNullOrWhitespace } from '@/lib/text'
import { push, SCREENS } from '@/navigation'

/**
 * Returns a function that opens the pressed story in a new screen. If the reader came to this topic from another story,
 * Back can still return to that story.
 */
export function useOpenTopicTeaser(sectionConfig: SectionConfig) {
  const dispatch = useAppDispatch()

  return useCallback(
    ({ storyUuid, url, publishedDate, updatedDate, index }: PressedTeaser) => {
      if (!storyUuid || isNullOrWhitespace(storyUuid)) {
        openTeaserLink(url)
        return
      }
      push(SCREENS.STORY, { uuid: storyUuid, sectionConfig, url, storyPosition: index })
      dispatch(setActiveTeaserData({ publishedDate, updatedDate }, sectionConfig.section))
    },
    [dispatch, sectionConfig],
  )
}
