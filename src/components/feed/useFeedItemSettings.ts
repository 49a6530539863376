import { useMemo } from 'react'
import { selectPropertyConfigId } from '@/config'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings, selectTeaserCardStrings } from '@/data/strings'
import { selectFeedSectionTitleThemeConfig, selectTeaserNewsFeedThemeConfig } from '@/data/theme'
import type { FeedListItemSettings } from './FeedListItem'

type ListSettings = Pick<
  FeedListItemSettings,
  'feedTitle' | 'screen' | 'onPress' | 'suppressLargeCards' | 'adUnit'
>

/** Adds the texts and colours to what a list tells its items: the same record while nothing changes. */
export function useFeedItemSettings(list: ListSettings): FeedListItemSettings {
  const { feedTitle, screen, onPress, suppressLargeCards, adUnit } = list
  const media2Url = useAppSelector(selectMedia2Url)
  const teaserCardStrings = useAppSelector(selectTeaserCardStrings)
  const teaserCardTheme = useAppSelector(selectTeaserNewsFeedThemeConfig)
  const feedSectionTitleTheme = useAppSelector(selectFeedSectionTitleThemeConfig)
  const advertisementStrings = useAppSelector(selectAdStrings)

  return useMemo(
    () => ({
      feedTitle,
      screen,
      onPress,
      suppressLargeCards,
      adUnit,
      station: selectPropertyConfigId(),
      media2Url,
      teaserCardStrings,
      teaserCardTheme,
      feedSectionTitleTheme,
      advertisementStrings,
    }),
    [
      feedTitle,
      screen,
      onPress,
      suppressLargeCards,
      adUnit,
      media2Url,
      teaserCardStrings,
      teaserCardTheme,
      feedSectionTitleTheme,
      advertisementStrings,
    ],
  )
}
