import { asset } from './asset'
import { DEFAULT_WATCH_DEFAULT_SECTIONS, DEFAULT_WATCH_SECTIONS } from './watchSections'

export const watch = {
  /** First sections of the Watch tab. */
  watchDefaultSections: DEFAULT_WATCH_DEFAULT_SECTIONS,
  /** Sections that follow after `watchDefaultSections`. */
  watchSections: DEFAULT_WATCH_SECTIONS,
  /** Values for sections that lack them, such as the number of videos that a section loads at a time. */
  watchSectionDefaultConfig: { pageSize: 18 },
  /** Icon of the button that starts a video. */
  watchIcons: { PlayButtonIcon: asset('/common/graphics/watch/play.svg') },

  /** Has no effect. */
  watchSmallThumbImageFilename: 'upl25600000000.jpg',
}
