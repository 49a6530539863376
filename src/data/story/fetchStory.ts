import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { selectBaseSiteUrl } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { selectBaseUrl } from '../config'
import { selectStorySource } from '../debug'
import type { RootState } from '../rootReducer'
import { service } from './service'
import { setIsFetching, setStory } from './storySlice'

/**
 * Brings a story into the store; one that is there already stays if this fails.
 * `section` and `url` tell how the reader came to it, `siteSlug` is the station's.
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
      dispatch(setStory(story, uuid))
    } catch (caught) {
      reportError(caught, ERRORS.STORY_FETCH)
      throw caught
    } finally {
      dispatch(setIsFetching(false, uuid))
    }
  }
