import { ld } from '../flagClient'
import { defaultRemoteConfig } from '../remoteConfig'
import { steady } from './steady'
import { usableItems } from './usableItems'

const { watchDefaultSections, watchSections } = defaultRemoteConfig

/** The fixed sections, then the further ones; what a section leaves out comes from the common settings. */
export const selectWatchSections = steady(() =>
  usableItems(
    [...ld.get('watchDefaultSections'), ...ld.get('watchSections')],
    [...watchDefaultSections, ...watchSections],
    { unique: ['name'], required: ['url', 'videoType', 'languageCodeToDisplayName'] },
  ).map((section) => ({ ...ld.get('watchSectionDefaultConfig'), ...section })),
)
export const selectWatchSmallThumbImageFilename = () => ld.get('watchSmallThumbImageFilename')
export const selectBitmovinConfig = () => ld.get('bitmovinConfig')
export const selectWatchIcons = () => ld.get('watchIcons')
