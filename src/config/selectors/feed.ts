/*
 * Reads the settings of teasers, top stories and search from the flag service. Sizes go through
 * `usablePageSize` together with their default, and some single fields are filled in here if the
 * served object lacks them.
 */
import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { usablePageSize } from './usablePageSize'

const { teaserConfig, topStoriesSectionSize, exploreConfig } = defaultRemoteConfig

export const selectTeaserConfig = () => ld.get('teaserConfig')
export const selectTeaserConfigLimit = () => usablePageSize(ld.get('teaserConfig').limit, teaserConfig.limit)
export const selectTopStoriesSectionSize = () =>
  usablePageSize(ld.get('topStoriesSectionSize'), topStoriesSectionSize)
export const selectCustomTeaserConfig = () => ld.get('customTeaserConfig')

export const selectExploreConfig = () => ld.get('exploreConfig')
/**
 * Only null and undefined give way to the default, so a served 0 is kept.
 */
export const selectExploreSectionListMaxItemsShown = () =>
  ld.get('exploreConfig').sectionListMaxItemsShown ?? exploreConfig.sectionListMaxItemsShown
export const selectSearchPlaceholder = () =>
  ld.get('exploreConfig').searchPlaceholder ?? exploreConfig.searchPlaceholder
/**
 * Falls back to false instead of the default settings, so an `exploreConfig` that is served
 * without this field disables search.
 */
export const selectSearchEnabledFlag = () => ld.get('exploreConfig').searchEnabledFlag ?? false
