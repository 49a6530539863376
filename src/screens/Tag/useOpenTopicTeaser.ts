import { useCallback } from 'react'
import { openTeaserLink } from '@/components/feed/openTeaserLink'
import type { PressedTeaser } from '@/components/feed/useOpenTeaser'
import { setActiveTeaserData, type SectionConfig } from '@/data/feeds'
import { useAppDispatch } from '@/data/hooks'
import { isNullOrWhitespace } from '@/lib/text'
import { push, SCREENS } from '@/navigation'

/**
 * Returns a function that opens the pressed story. Each story gets a new screen, because it can lead to further topics.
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
