import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { selectBaseSiteUrl } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { selectBaseUrl } from '../config'
import { selectStorySource } from '../debug'
import { isGone } from '../http'
import type { RootState } from '../rootReducer'
import { service } from './service'
import { removeStory, selectStory, setIsFetching, setStory } from './storySlice'

let sentRequests = 0
/** By story, the number of the latest request that has ended: what was sent before it brings nothing newer. */
const latestEnded = new Map<string, number>()

/**
 * Brings a story into the store; one that is there already stays if this fails, unless it was withdrawn.
 * `section` and `url` tell how the reader came to it, `siteSlug` is the station's. A renewal is for a reader who has the
 * story open: one that is still the same stays untouched, and counts as no other.
 */
export const fetchStory =
  (
    uuid: string,
    section: string,
    siteSlug?: string,
    url?: string,
    isRenewal = false,
  ): ThunkAction<Promise<void>, RootState, unknown, UnknownAction> =>
  async (dispatch, getState) => {
    const state = getState()
    const request = ++sentRequests
    const isOutdated = () => request < (latestEnded.get(uuid) ?? 0)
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
      const isSame = isRenewal && JSON.stringify(story) === JSON.stringify(selectStory(getState(), uuid))
      if (!isOutdated() && !isSame) dispatch(setStory(story, uuid))
    } catch (caught) {
      reportError(caught, ERRORS.STORY_FETCH)
      if (!isOutdated() && isGone(caught)) dispatch(removeStory(uuid))
      throw caught
    } finally {
      if (!isOutdated()) {
        latestEnded.set(uuid, request)
        dispatch(setIsFetching(false, uuid))
      }
    }
  }
