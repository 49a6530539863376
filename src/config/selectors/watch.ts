import { ld } from '../flagClient'

/** The fixed sections, then the further ones; what a section leaves out comes from the common settings. */
export const selectWatchSections = () =>
  [...ld.get('watchDefaultSections'), ...ld.get('watchSections')].map((section) => ({
    ...ld.get('watchSectionDefaultConfig'),
    ...section,
  }))
export const selectWatchSmallThumbImageFilename = () => ld.get('watchSmallThumbImageFilename')
export const selectBitmovinConfig = () => ld.get('bitmovinConfig')
export const selectWatchIcons = () => ld.get('watchIcons')
