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
  // `completeItems` removes fields of the wrong type, so that the common settings replace them.
  const sections = completeItems(served, ownSections, []).map((section) => ({ ...common, ...section }))
  return usableItems(sections, ownSections, { unique: ['name'], required: ['url', 'videoType'] }).map(
    (section) => ({
      // If the flag service sends no `featuredType`, use the one of the default section with the same name. With 0,
      // "Live" would load no videos.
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
