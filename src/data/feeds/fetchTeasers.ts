import { createAsyncThunk } from '@reduxjs/toolkit'
import { selectTeaserConfigLimit } from '@/config'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'
import { cleanReduxKeyString } from '@/lib/cleanReduxKeyString'
import { ERRORS, toError } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { selectIsDebugging, selectTeaserSource, SOURCE } from '../debug'
import { retryEvents } from '../connection/retryEvents'
import { PAGE_OVERLAP } from '../paging'
import { quillmarkApi } from '../quillmarkApi'
import type { RootState } from '../rootReducer'
import type { NativeAdOptions } from './buildFeedList'
import {
  NAMESPACE,
  mergeHiddenTeasers,
  pushTeasers,
  restoreHiddenTeasers,
  selectCheckedAt,
  selectHiddenTeasersCount,
  selectIsFetching,
  selectOffset,
  setCheckedAt,
  setCuratedTeasers,
  setFetchError,
  setHiddenTeasers,
  setIsFetching,
  withdrawHiddenTeasers,
} from './feedsSlice'
import { loadTeasers } from './loadTeasers'
import { setFormattedTeasers, type RebuildOptions } from './setFormattedTeasers'

type FetchTeasersOptions = RebuildOptions & {
  section: string
  path: string
  /** Set `isInit` or `isRefreshing` to load the first page. Otherwise the next page is loaded. */
  isInit?: boolean
  isRefreshing?: boolean
  /** Called after a refresh. If it returns false, because the reader has scrolled down, the later pages stay. */
  isAtTop?: () => boolean
  titleFallback?: string
}

/** Reloads the first pages of the story shorts, including those of the strip in Top Stories. */
export const reloadShorts = () => quillmarkApi.util.invalidateTags(['News'])

/** Loads a page of a section into the store. Does nothing while another fetch of the section is running. */
export const fetchTeasers = createAsyncThunk<void, FetchTeasersOptions, { state: RootState }>(
  `${NAMESPACE}/fetchTeasers`,
  async (options, { dispatch, getState }) => {
    const { path, isInit = false, isRefreshing = false, isAtTop = () => true, titleFallback } = options
    const section = cleanReduxKeyString(options.section)
    const isFirstPage = isInit || isRefreshing
    const firstPage = () => getState()[NAMESPACE][section]?.curatedTeasers
    const previousFirstPage = firstPage()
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
      if (isFirstPage) dispatch(setCheckedAt(Date.now(), section))
      if (isRefreshing && isAtTop()) dispatch(setCuratedTeasers(teasers, section))
      else if (isFirstPage) {
        // Keep the later pages, because the reader may have scrolled down, here or on another open screen with the same
        // section.
        dispatch(setHiddenTeasers(teasers, section))
        dispatch(mergeHiddenTeasers(section))
      }
      // Append the page only if the first page is still the same. Otherwise, stories between the pages may be missing.
      else if (firstPage() === previousFirstPage) dispatch(pushTeasers(teasers, section))
      dispatch(setIsFetching(false, section))
      void dispatch(setFormattedTeasers(options))
      if (isFirstPage) retryEvents.announce()
      if (isRefreshing) dispatch(reloadShorts())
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
  /** Key of the section. Defaults to the last segment of the path, such as "/local". */
  section?: string
  titleFallback?: string
  /** Does nothing if the first page was loaded or checked less than this many milliseconds ago. */
  minAge?: number
}

const sectionOf = ({ section, path }: BackgroundFetchOptions) => section ?? `/${path.split('/').at(-1)}`

/**
 * Loads a newer first page and hides it until the reader asks for new stories. If the page has no new stories, shows it
 * at once, to apply corrections and removals. Does nothing for a section that was never opened.
 */
export const fetchTeasersInBackground = createAsyncThunk<void, BackgroundFetchOptions, { state: RootState }>(
  `${NAMESPACE}/fetchTeasersInBackground`,
  async (options, { dispatch, getState }) => {
    const { path, titleFallback = '', minAge: _, ...native } = options
    const section = sectionOf(options)
    // A press on "New Stories" before the response must not lead to stories that are no longer new.
    if (ageOf(selectCheckedAt(getState(), section)) > MAX_AGE_MS) dispatch(withdrawHiddenTeasers(section))
    dispatch(setCheckedAt(Date.now(), section))
    try {
      const teasers = await loadTeasers(getState(), {
        path,
        section,
        source: SOURCE.NETWORK,
        isRefreshing: true,
        titleFallback,
      })
      // The reader has not asked for this update, so an empty response must not empty the list.
      if (teasers.length === 0) return
      dispatch(setHiddenTeasers(teasers, section))
      if (selectHiddenTeasersCount(getState(), section) === 0) dispatch(mergeHiddenTeasers(section))
      void dispatch(
        setFormattedTeasers({ ...native, sectionConfig: { section, path, title: titleFallback } }),
      )
    } finally {
      // If no newer page has arrived, offers the withdrawn stories again.
      dispatch(restoreHiddenTeasers(section))
    }
  },
  {
    condition: ({ minAge = 0, ...options }, { getState }) => {
      const section = sectionOf(options)
      return section in getState()[NAMESPACE] && ageOf(selectCheckedAt(getState(), section)) >= minAge
    },
  },
)
