import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { loadWatchSection, type WatchSection } from './loadWatchSection'
import { loadWhatsNew } from './loadWhatsNew'
import type { WatchPictures } from './requests'
import { WatchSections, type WatchFeed } from './types'

/** The first videos of a section, `leastCount` or more if it has them, or those that are loaded and the next page. */
export const fetchWatchTeasers = (
  client: HttpClient,
  section: WatchSection,
  state: RootState,
  pictures: WatchPictures,
  loaded?: WatchFeed,
  leastCount?: number,
): Promise<WatchFeed> =>
  section.name === WatchSections.WHATS_NEW
    ? loadWhatsNew(client, state, pictures)
    : loadWatchSection(client, section, state, pictures, loaded, leastCount)
