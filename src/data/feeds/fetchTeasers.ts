import { createAsyncThunk } from '@reduxjs/toolkit'
import { selectTeaserConfigLimit } from '@/config'
import { cleanReduxKeyString } from '@/lib/cleanReduxKeyString'
import { ERRORS, toError } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { selectIsDebugging, selectTeaserSource, SOURCE } from '../debug'
import { retryMoments } from '../connection/retryMoments'
import { PAGE_OVERLAP } from '../repeatedPages'
import type { RootState } from '../rootReducer'
import type { NativeAdOptions } from './buildFeedList'
import {
  NAMESPACE,
  mergeHiddenTeasers,
  pushTeasers,
  selectHiddenTeasersCount,
  selectIsFetching,
  selectOffset,
  setCuratedTeasers,
  setFetchError,
  setHiddenTeasers,
  setIsFetching,
} from './feedsSlice'
import { loadTeasers } from './loadTeasers'
import { setFormattedTeasers, type RebuildOptions } from './setFormattedTeasers'

type FetchTeasersOptions = RebuildOptions & {
  section: string
  path: string
  /** This one or `isRefreshing` asks for the first page, else it is the next one. */
  isInit?: boolean
  isRefreshing?: boolean
  /** Asked when a refreshed page has come: who has left the top of the list by then keeps the later pages. */
  isAtTop?: () => boolean
  titleFallback?: string
}

/** Loads a page of a section into its list. It does not start while another fetch of the section runs. */
export const fetchTeasers = createAsyncThunk<void, FetchTeasersOptions, { state: RootState }>(
  `${NAMESPACE}/fetchTeasers`,
  async (options, { dispatch, getState }) => {
    const { path, isInit = false, isRefreshing = false, isAtTop = () => true, titleFallback } = options
    const section = cleanReduxKeyString(options.section)
    const isFirstPage = isInit || isRefreshing
    const firstPage = () => getState()[NAMESPACE][section]?.curatedTeasers
    const pageFollows = firstPage()
    dispatch(setIsFetching(true, section))
    try {
      const state = getState()
      const teasers = await loadTeasers(state, {
        path,
        section,
        source: selectIsDebugging(state) ? selectTeaserSource(state) : SOURCE.NETWORK,
        isInit,
        isRefreshing,
        titleFallback,
        ...(!isFirstPage && {
          offset: selectOffset(state, section),
          limit: selectTeaserConfigLimit() + PAGE_OVERLAP,
        }),
      })
      if (isRefreshing && isAtTop()) dispatch(setCuratedTeasers(teasers, section))
      else if (isFirstPage) {
        // Somebody may be further down, also in a list below this one.
        dispatch(setHiddenTeasers(teasers, section))
        dispatch(mergeHiddenTeasers(section))
      }
      // Below a newer first page, this one might leave a gap. It is asked for anew.
      else if (firstPage() === pageFollows) dispatch(pushTeasers(teasers, section))
      dispatch(setIsFetching(false, section))
      void dispatch(setFormattedTeasers(options))
      if (isFirstPage) retryMoments.announce()
    } catch (caught) {
      reportError(caught, ERRORS.TEASER_FETCH)
      dispatch(setFetchError(toError(caught).message || 'Unknown error', section))
      throw caught
    }
  },
  { condition: ({ section }, { getState }) => !selectIsFetching(getState(), cleanReduxKeyString(section)) },
)

type BackgroundFetchOptions = NativeAdOptions & {
  path: string
  /** The section's key; without one, it is the last part of the path. */
  section?: string
  titleFallback?: string
}

const sectionOf = ({ section, path }: BackgroundFetchOptions) => section ?? `/${path.split('/').at(-1)}`

/**
 * Looks for new stories and keeps them until the reader asks for them. Without any, it only takes what the newsroom has
 * corrected or taken down. For sections that were opened before.
 */
export const fetchTeasersInBackground = createAsyncThunk<void, BackgroundFetchOptions, { state: RootState }>(
  `${NAMESPACE}/fetchTeasersInBackground`,
  async (options, { dispatch, getState }) => {
    const { path, titleFallback = '', ...native } = options
    const section = sectionOf(options)
    const teasers = await loadTeasers(getState(), {
      path,
      section,
      source: SOURCE.NETWORK,
      isRefreshing: true,
      titleFallback,
    })
    // Nobody has asked for this: an empty answer takes nothing away.
    if (teasers.length === 0) return
    dispatch(setHiddenTeasers(teasers, section))
    if (selectHiddenTeasersCount(getState(), section) === 0) dispatch(mergeHiddenTeasers(section))
    void dispatch(setFormattedTeasers({ ...native, sectionConfig: { section, path, title: titleFallback } }))
  },
  { condition: (options, { getState }) => sectionOf(options) in getState()[NAMESPACE] },
)
