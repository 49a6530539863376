/*
 * Returns a press handler that opens a teaser and, only if `openTeaser` reports success, stores
 * the teaser's dates for the section.
 */
import { useCallback } from 'react'
import { setActiveTeaserData, type SectionConfig, type Teaser } from '@/data/feeds'
import { useAppDispatch } from '@/data/hooks'
import { openTeaser } from './openTeaser'

export type PressedTeaser = Pick<Teaser, 'storyUuid' | 'url' | 'publishedDate' | 'updatedDate'> & {
  index: number
}

export function useOpenTeaser(sectionConfig: SectionConfig) {
  const dispatch = useAppDispatch()

  // The handler stays the same until `sectionConfig` changes, so pass a stable object.
  return useCallback(
    (teaser: PressedTeaser) => {
      const { publishedDate, updatedDate } = teaser
      if (openTeaser(teaser, { sectionConfig }))
        dispatch(setActiveTeaserData({ publishedDate, updatedDate }, sectionConfig.section))
    },
    [dispatch, sectionConfig],
  )
}
