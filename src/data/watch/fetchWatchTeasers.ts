import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { loadWatchSection, type WatchSection } from './loadWatchSection'
import { loadWhatsNew } from './loadWhatsNew'
import type { WatchImageSettings } from './requests'
import { WatchSections, type WatchFeed } from './types'

/**
 * Loads the first page of a section, with at least `minCount` videos if the section has that many. If `loaded` is
 * set, loads the next page instead and appends it.
 */
export const fetchWatchTeasers = (
  client: HttpClient,
  section: WatchSection,
  state: RootState,
  imageSettings: WatchImageSettings,
  loaded?: WatchFeed,
  minCount?: number,
): Promise<WatchFeed> =>
  section.name === WatchSections.WHATS_NEW
    ? loadWhatsNew(client, state, imageSettings)
    : loadWatchSection(client, section, state, imageSettings, loaded, minCount)
