import { useCallback } from 'react'
import { selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import { setActiveTeaserData, type SectionConfig, type Teaser } from '@/data/feeds'
import { useAppDispatch } from '@/data/hooks'
import { resolveSiteUrl } from '@/lib/links'
import { isNullOrWhitespace } from '@/lib/text'
import { navigate, SCREENS } from '@/navigation'
import { openTeaserLink } from './openTeaserLink'

/** Stories of this part of the site are shown as web pages. */
export const MONEY_REGEX = /\/money\//i

export type PressedTeaser = Pick<Teaser, 'storyUuid' | 'url' | 'publishedDate' | 'updatedDate'> & {
  index: number
}

/** Gives the function that opens a pressed story of a section. */
export function useOpenTeaser(sectionConfig: SectionConfig) {
  const dispatch = useAppDispatch()

  return useCallback(
    ({ storyUuid, url, publishedDate, updatedDate }: PressedTeaser) => {
      if (!storyUuid || isNullOrWhitespace(storyUuid)) {
        openTeaserLink(url)
      } else if (MONEY_REGEX.test(url)) {
        const uri = resolveSiteUrl(url, selectBaseSiteUrl() ?? '')
        navigate(SCREENS.WEB_VIEW, { uri, station: selectPropertyConfigId() })
      } else {
        navigate(SCREENS.STORY, { uuid: storyUuid, sectionConfig, url })
        dispatch(setActiveTeaserData({ publishedDate, updatedDate }, sectionConfig.section))
      }
    },
    [dispatch, sectionConfig],
  )
}
