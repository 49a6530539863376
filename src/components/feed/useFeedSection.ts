import { useCallback, useEffect, useEffectEvent } from 'react'
import { showSnackBar, hideSnackBar } from '@/components/kit/snackBar'
import { setFeedIsInError } from '@/data/debug'
import {
  FeedSectionSlugs,
  fetchTeasers,
  selectError,
  selectIsEndReached,
  selectIsFetching,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { linkToNetworkSettings } from '@/platform/systemSettings'
import { FeedListStates, useFeedlistState } from './useFeedlistState'

const showConnectionError = () =>
  showSnackBar({
    prefixLabel: SNACKBAR_STRING_OPTIONS.ERROR_LABEL,
    message: SNACKBAR_STRING_OPTIONS.CONNECTION_ERROR,
    closeText: SNACKBAR_STRING_OPTIONS.SETTINGS_CLOSE_BUTTON,
    closeCallback: linkToNetworkSettings,
  })

/** Loads a section, its first page at once, and tells how that goes. Without a path there is nothing to load. */
export function useFeedSection(feed: RebuildOptions) {
  const { section, path, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const state = useFeedlistState(section, path ? FeedListStates.loading : FeedListStates.ready)
  const isFetching = useAppSelector((root) => selectIsFetching(root, section))
  const hasFailed = useAppSelector((root) => selectError(root, section) !== undefined)
  const isEndReached = useAppSelector((root) => selectIsEndReached(root, section))

  const fetchPage = useCallback(
    async (page: { isInit?: boolean; isRefreshing?: boolean }) => {
      if (!path || isFetching) return
      // A next page that has failed is tried again by itself: what tells of the failure stays until one comes.
      const isRetry = hasFailed && !page.isInit && !page.isRefreshing
      if (!isRetry) hideSnackBar()
      const result = await dispatch(fetchTeasers({ ...feed, ...page, section, path, titleFallback: title }))
      if (isRetry && fetchTeasers.fulfilled.match(result)) hideSnackBar()
    },
    [dispatch, feed, section, path, title, isFetching, hasFailed],
  )

  const load = useCallback(() => {
    dispatch(setFeedIsInError(false))
    return fetchPage({ isInit: true })
  }, [dispatch, fetchPage])

  const refresh = useCallback(() => fetchPage({ isRefreshing: true }), [fetchPage])

  const loadNext = useCallback(() => {
    if (!isEndReached && section !== FeedSectionSlugs.TOP_STORIES) void fetchPage({})
  }, [fetchPage, section, isEndReached])

  const loadFirst = useEffectEvent(load)
  useEffect(() => {
    void loadFirst()
  }, [])

  // Further failures in a row change nothing here, and so show nothing new.
  const tellFailure = useEffectEvent(() => {
    if (state === FeedListStates.ready) showConnectionError()
  })
  useEffect(() => {
    if (hasFailed) tellFailure()
  }, [hasFailed])

  return { state, isFetching, hasFailed, load, refresh, loadNext }
}
