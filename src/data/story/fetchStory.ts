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
/** By story, the number of the latest request that told of it: what was sent before it brings nothing newer. */
const latestTold = new Map<string, number>()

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
    const isOutdated = () => request < (latestTold.get(uuid) ?? 0)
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
      latestTold.set(uuid, request)
      const isSame = isRenewal && JSON.stringify(story) === JSON.stringify(selectStory(getState(), uuid))
      if (!isSame) dispatch(setStory(story, uuid))
    } catch (caught) {
      reportError(caught, ERRORS.STORY_FETCH)
      if (!isOutdated() && isGone(caught)) {
        latestTold.set(uuid, request)
        dispatch(removeStory(uuid))
      }
      throw caught
    } finally {
      if (!isOutdated()) dispatch(setIsFetching(false, uuid))
    }
  }
