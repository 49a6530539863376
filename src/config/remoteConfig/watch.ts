import { asset } from './asset'
import { DEFAULT_WATCH_DEFAULT_SECTIONS, DEFAULT_WATCH_SECTIONS } from './watchSections'

export const watch = {
  watchDefaultSections: DEFAULT_WATCH_DEFAULT_SECTIONS,
  watchSections: DEFAULT_WATCH_SECTIONS,
  watchSectionDefaultConfig: { pageSize: 18 },
  watchSmallThumbImageFilename: 'upl25600000000.jpg',
  watchIcons: { PlayButtonIcon: asset('/common/graphics/watch/play.svg') },
}
