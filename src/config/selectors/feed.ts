import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'

const { teaserConfig, exploreConfig } = defaultRemoteConfig

export const selectTeaserConfig = () => ld.get('teaserConfig')
export const selectTeaserConfigLimit = () => ld.get('teaserConfig').limit ?? teaserConfig.limit
export const selectTopStoriesSectionSize = () => ld.get('topStoriesSectionSize')
export const selectCustomTeaserConfig = () => ld.get('customTeaserConfig')

export const selectExploreConfig = () => ld.get('exploreConfig')
export const selectExploreSectionListMaxItemsShown = () =>
  ld.get('exploreConfig').sectionListMaxItemsShown ?? exploreConfig.sectionListMaxItemsShown
export const selectSearchPlaceholder = () =>
  ld.get('exploreConfig').searchPlaceholder ?? exploreConfig.searchPlaceholder
export const selectSearchEnabledFlag = () =>
  ld.get('exploreConfig').searchEnabledFlag ?? exploreConfig.searchEnabledFlag
