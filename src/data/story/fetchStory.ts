import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { selectBaseSiteUrl } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { selectBaseUrl } from '../config'
import { selectStorySource } from '../debug'
import { isGone } from '../http'
import type { RootState } from '../rootReducer'
import { service } from './service'
import { removeStory, setIsFetching, setStory } from './storySlice'

let sentRequests = 0
/** Number of the latest request whose response was used, by story id. Responses to earlier requests are ignored. */
const latestResponses = new Map<string, number>()

/**
 * Loads a story into the store. If this fails, an already loaded story stays in the store, unless the content service
 * has withdrawn it.
 * `section` and `url` describe how the reader reached the story, `siteSlug` is the slug of the station's site.
 */
export const fetchStory =
  (
    uuid: string,
    section: string,
    siteSlug?: string,
    url?: string,
  ): ThunkAction<Promise<void>, RootState, unknown, UnknownAction> =>
  async (dispatch, getState) => {
    const state = getState()
    const request = ++sentRequests
    const isOutdated = () => request < (latestResponses.get(uuid) ?? 0)
    dispatch(setIsFetching(true, uuid))
    try {
      const story = await service(
        selectBaseUrl(state),
        uuid,
        selectStorySource(state),
        selectBaseSiteUrl() ?? '',
        section,
        siteSlug,
        url,
      )
      if (isOutdated()) return
      latestResponses.set(uuid, request)
      dispatch(setStory(story, uuid))
    } catch (caught) {
      reportError(caught, ERRORS.STORY_FETCH)
      if (!isOutdated() && isGone(caught)) {
        latestResponses.set(uuid, request)
        dispatch(removeStory(uuid))
      }
      throw caught
    } finally {
      if (!isOutdated()) dispatch(setIsFetching(false, uuid))
    }
  }
