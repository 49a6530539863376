import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { memoizeSelector } from './memoizeSelector'
import { completeItems, usableItems } from './usableItems'
import { usablePageSize } from './usablePageSize'
import { withDefaults } from './withDefaults'

const { watchDefaultSections, watchSections, watchSectionDefaultConfig } = defaultRemoteConfig

const ownSections = [...watchDefaultSections, ...watchSections]

/**
 * Sections of `watchDefaultSections`, then those of `watchSections`. Fields that a section lacks are filled in from
 * `watchSectionDefaultConfig`.
 */
export const selectWatchSections = memoizeSelector(() => {
  const common = ld.get('watchSectionDefaultConfig')
  const served = [...ld.get('watchDefaultSections'), ...ld.get('watchSections')]
  // `completeItems` removes fields of the wrong type. The common settings then fill in these fields, too.
  const sections = completeItems(served, ownSections, []).map((section) => ({ ...common, ...section }))
  return usableItems(sections, ownSections, { unique: ['name'], required: ['url', 'videoType'] }).map(
    (section) => ({
      // Use the value of the default section with the same name. With 0, "Live" would load no videos, and the station
      // would seem to be off the air.
      featuredType: ownSections.find(({ name }) => name === section.name)?.featuredType ?? 0,
      languageCodeToDisplayName: {},
      ...section,
      pageSize: usablePageSize(section.pageSize, common.pageSize, watchSectionDefaultConfig.pageSize),
    }),
  )
})
export const selectWatchSmallThumbImageFilename = () => ld.get('watchSmallThumbImageFilename')
export const selectBitmovinConfig = withDefaults('bitmovinConfig')
export const selectWatchIcons = withDefaults('watchIcons')
