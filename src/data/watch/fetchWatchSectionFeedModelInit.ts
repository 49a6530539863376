import { selectWatchSections } from '@/config'
import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { fetchWatchTeasers } from './fetchWatchTeasers'
import { handleWatchFetchError } from './handleWatchFetchError'
import type { WatchFeedModel } from './types'

/** Loads the first videos of a section. Returns null if loading fails, or if no section has that name. */
export async function fetchWatchSectionFeedModelInit(
  client: HttpClient,
  sectionName: string,
  state: RootState,
  imageBaseUrl: string,
  width: number,
): Promise<WatchFeedModel | null> {
  const section = selectWatchSections().find(({ name }) => name === sectionName)
  if (!section) return null
  try {
    return (await fetchWatchTeasers(client, section, state, { imageBaseUrl, width })).model
  } catch (caught) {
    handleWatchFetchError(caught)
    return null
  }
}
