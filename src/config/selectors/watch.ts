import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { steady } from './steady'
import { completeItems, usableItems } from './usableItems'
import { usablePageSize } from './usablePageSize'
import { withDefaults } from './withDefaults'

const { watchDefaultSections, watchSections, watchSectionDefaultConfig } = defaultRemoteConfig

const ownSections = [...watchDefaultSections, ...watchSections]

/** The fixed sections, then the further ones; what a section leaves out comes from the common settings. */
export const selectWatchSections = steady(() => {
  const common = ld.get('watchSectionDefaultConfig')
  const served = [...ld.get('watchDefaultSections'), ...ld.get('watchSections')]
  // What is of the wrong kind counts as not served: the common value takes its place, too.
  const sections = completeItems(served, ownSections, []).map((section) => ({ ...common, ...section }))
  return usableItems(sections, ownSections, { unique: ['name'], required: ['url', 'videoType'] }).map(
    (section) => ({
      // The live streams are all featured ones: without them, the broadcast would seem to have ended.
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
