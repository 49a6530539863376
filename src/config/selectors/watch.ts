import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { steady } from './steady'
import { usableItems } from './usableItems'

const { watchDefaultSections, watchSections, watchSectionDefaultConfig, bitmovinConfig, watchIcons } =
  defaultRemoteConfig

const ownSections = [...watchDefaultSections, ...watchSections]

/** The fixed sections, then the further ones; what a section leaves out comes from the common settings. */
export const selectWatchSections = steady(() =>
  usableItems([...ld.get('watchDefaultSections'), ...ld.get('watchSections')], ownSections, {
    unique: ['name'],
    required: ['url', 'videoType'],
  }).map((section) => ({
    // The live streams are all featured ones: without them, the broadcast would seem to have ended.
    featuredType: ownSections.find(({ name }) => name === section.name)?.featuredType ?? 0,
    languageCodeToDisplayName: {},
    ...watchSectionDefaultConfig,
    ...ld.get('watchSectionDefaultConfig'),
    ...section,
  })),
)
export const selectWatchSmallThumbImageFilename = () => ld.get('watchSmallThumbImageFilename')
export const selectBitmovinConfig = steady(() => ({ ...bitmovinConfig, ...ld.get('bitmovinConfig') }))
export const selectWatchIcons = steady(() => ({ ...watchIcons, ...ld.get('watchIcons') }))
