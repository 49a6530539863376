import { useMemo } from 'react'
import { shallowEqual } from 'react-redux'
import {
  selectFfTopStoriesTimestampExperiment,
  selectFfTopStoriesTimestampExperimentActive,
  selectPropertyConfigId,
} from '@/config'
import { useViewAdUnit } from '@/data/ads'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import type { RootState } from '@/data/rootReducer'
import { selectAdStrings, selectTeaserCardStrings } from '@/data/strings'
import {
  selectCommonColors,
  selectFeedSectionTitleThemeConfig,
  selectLargeTeaserTheme,
  selectTeaserNewsFeedThemeConfig,
} from '@/data/theme'
import type { FeedListItemSettings } from './FeedListItem'

type ListSettings = Pick<
  FeedListItemSettings,
  'feedTitle' | 'screen' | 'onPress' | 'suppressLargeCards' | 'adUnit'
>

/**
 * Selects the settings that all cards of a list share. If hundreds of cards subscribed to the store themselves, each
 * change of the store would be slow.
 */
const selectSharedSettings = (state: RootState) => ({
  station: selectPropertyConfigId(),
  media2Url: selectMedia2Url(state),
  teaserCardStrings: selectTeaserCardStrings(state),
  teaserCardTheme: selectTeaserNewsFeedThemeConfig(state),
  largeTeaserTheme: selectLargeTeaserTheme(state),
  colors: selectCommonColors(state),
  feedSectionTitleTheme: selectFeedSectionTitleThemeConfig(state),
  advertisementStrings: selectAdStrings(state),
  experimentActive: selectFfTopStoriesTimestampExperimentActive(),
  experimentVariation: selectFfTopStoriesTimestampExperiment(),
})

/**
 * Combines a list's own settings with the strings and colours that all lists share. Returns the same object until a
 * value changes.
 */
export function useFeedItemSettings(list: ListSettings): FeedListItemSettings {
  const { feedTitle, screen, onPress, suppressLargeCards } = list
  const adUnit = useViewAdUnit(list.adUnit, 'feed')
  const shared = useAppSelector(selectSharedSettings, shallowEqual)
  return useMemo(
    () => ({ feedTitle, screen, onPress, suppressLargeCards, adUnit, ...shared }),
    [feedTitle, screen, onPress, suppressLargeCards, adUnit, shared],
  )
}
