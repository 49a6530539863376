import { MAX_AGE_MS } from '@/lib/ageOf'
import type { HttpClient } from '../http'
import { PAGE_OVERLAP } from '../paging'
import type { RootState } from '../rootReducer'
import { loadWatchSection, type WatchSection } from './loadWatchSection'
import { loadWhatsNew } from './loadWhatsNew'
import type { WatchImageSettings } from './requests'
import { WatchSections, type WatchFeed } from './types'

/** A `poll` reloads the first page in the background. A `renewal` automatically reloads all loaded pages. */
export type Load = 'first' | 'next' | 'poll' | 'renewal'

/** Loads videos of a section. `feed` has the videos that have loaded so far. */
export function fetchWatchTeasers(
  client: HttpClient,
  section: WatchSection,
  state: RootState,
  imageSettings: WatchImageSettings,
  load: Load = 'first',
  feed?: WatchFeed,
): Promise<WatchFeed> {
  if (section.name === WatchSections.WHATS_NEW) {
    const maxAge = load === 'first' ? 0 : MAX_AGE_MS
    return loadWhatsNew(client, state, imageSettings, feed?.sections ?? [], maxAge)
  }
  const loaded = load === 'next' ? feed : undefined
  // Reload all loaded pages, so that a reader who has scrolled down keeps their place.
  const minCount = load === 'renewal' && feed ? feed.offset + PAGE_OVERLAP : 0
  return loadWatchSection(client, section, state, imageSettings, loaded, minCount)
}
