import { ld } from '../flagClient'

export const selectTeaserConfig = () => ld.get('teaserConfig')
export const selectTeaserConfigLimit = () => ld.get('teaserConfig').limit
export const selectTopStoriesSectionSize = () => ld.get('topStoriesSectionSize')
export const selectCustomTeaserConfig = () => ld.get('customTeaserConfig')

export const selectExploreConfig = () => ld.get('exploreConfig')
export const selectExploreSectionListMaxItemsShown = () => ld.get('exploreConfig').sectionListMaxItemsShown
export const selectSearchPlaceholder = () => ld.get('exploreConfig').searchPlaceholder
export const selectSearchEnabledFlag = () => ld.get('exploreConfig').searchEnabledFlag
