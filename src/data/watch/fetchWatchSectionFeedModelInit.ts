import { selectWatchSections } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { loadWatchSection } from './loadWatchSection'
import { loadWhatsNew } from './loadWhatsNew'
import { WatchSections, type WatchFeedModel } from './types'

/** The first videos of a section; null when they cannot be had or no section has that name. */
export async function fetchWatchSectionFeedModelInit(
  client: HttpClient,
  sectionName: string,
  state: RootState,
  imageBaseUrl: string,
  width: number,
): Promise<WatchFeedModel | null> {
  const section = selectWatchSections().find(({ name }) => name === sectionName)
  if (!section) return null
  const pictures = { imageBaseUrl, width }
  try {
    return section.name === WatchSections.WHATS_NEW
      ? await loadWhatsNew(client, state, pictures)
      : await loadWatchSection(client, section, state, pictures)
  } catch (caught) {
    reportError(caught, ERRORS.WATCH_FETCH)
    return null
  }
}
