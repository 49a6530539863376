import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { shallowEqual } from 'react-redux'
import { hideSnackBar, showLoadingFailure } from '@/components/kit/snackBar'
import { setFeedIsInError } from '@/data/debug'
import {
  FeedSectionSlugs,
  fetchTeasers,
  selectError,
  selectFeedRows,
  selectIsEndReached,
  selectIsFetching,
  setFormattedTeasers,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { retryEvents } from '@/data/connection/retryEvents'
import { isGone } from '@/data/http'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { FeedListStates, useFeedlistState } from './useFeedlistState'

type Page = Pick<Parameters<typeof fetchTeasers>[0], 'isInit' | 'isRefreshing' | 'isAtTop'>

type Failure = { hasResponse: boolean; retry: () => void; isClosed?: boolean }

/**
 * Shows a message that stories have failed to load. The first argument is true if the server has responded with an
 * error, and false if there was no response.
 */
type ShowFailure = typeof showLoadingFailure

const showConnectionError: ShowFailure = (_hasResponse, retry, onClose) =>
  showLoadingFailure(false, retry, onClose)

/**
 * Loads the first page of a section, and returns the section's state. Without a path, nothing is loaded.
 * By default, several failures in a row show only one message. With `showEachFailure`, each failure shows a new
 * message, even if the reader has closed the previous one. `path` is the section's path in requests, if it differs from
 * the path that ads get.
 */
export function useFeedSection(
  feed: RebuildOptions,
  showEachFailure?: ShowFailure,
  path = feed.sectionConfig.path,
) {
  const showFailure = showEachFailure ?? showConnectionError
  const { section, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const state = useFeedlistState(section, path ? FeedListStates.loading : FeedListStates.ready)
  const isFetching = useAppSelector((root) => selectIsFetching(root, section))
  const hasFailed = useAppSelector((root) => selectError(root, section) !== undefined)
  const isEndReached =
    useAppSelector((root) => selectIsEndReached(root, section)) || section === FeedSectionSlugs.TOP_STORIES

  const [isRemoved, setIsRemoved] = useState(false)
  const [failure, setFailure] = useState<Failure>()
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!failure || failure.isClosed || !isFocused) return
    const close = () => setFailure((previous) => previous && { ...previous, isClosed: true })
    const bar = showFailure(failure.hasResponse, failure.retry, close)
    return () => hideSnackBar(bar)
  }, [failure, isFocused, showFailure])

  const fetchPage = useCallback(
    async function fetchPage(page: Page, isRequested = page.isRefreshing): Promise<void> {
      if (!path) return
      const result = await dispatch(fetchTeasers({ ...feed, ...page, section, path, titleFallback: title }))
      setIsRemoved(fetchTeasers.rejected.match(result) && isGone(result.error))
      if (fetchTeasers.fulfilled.match(result)) setFailure(undefined)
      else if (result.meta.condition)
        setPendingPage((previous) => (page.isInit || page.isRefreshing ? page : previous))
      // Show a message, but not again each time the list has retried the page by itself.
      else if (!page.isInit && (isRequested || !hasFailed)) {
        const latest = { hasResponse: !!result.error.code, retry: () => void fetchPage(page, true) }
        setFailure((previous) => (showEachFailure ? latest : (previous ?? latest)))
      }
    },
    [dispatch, feed, section, path, title, hasFailed, showEachFailure],
  )

  // Request for the section's first page that was ignored, because another page was loading. It is repeated afterwards.
  const [pendingPage, setPendingPage] = useState<Page>()
  useEffect(() => {
    if (!pendingPage || isFetching) return
    setPendingPage(undefined)
    void fetchPage(pendingPage)
  }, [pendingPage, isFetching, fetchPage])

  const load = useCallback(() => {
    dispatch(setFeedIsInError(false))
    void fetchPage({ isInit: true })
  }, [dispatch, fetchPage])
  const loadFirst = useEffectEvent(load)
  useEffect(() => loadFirst(), [])

  useAutoRetry(hasFailed, () => {
    if (retryEvents.isConnected()) setFailure(undefined)
  })
  useAutoRetry(state === FeedListStates.error && !isFetching, load)

  // The remote configuration decides which ads and other rows appear between the stories. Rebuild the list when this
  // configuration changes, because it can load after the list.
  const rows = useAppSelector(selectFeedRows, shallowEqual)
  useEffect(() => void dispatch(setFormattedTeasers(feed)), [dispatch, feed, rows])

  return {
    state,
    /** Whether the section no longer exists on the server. */
    isRemoved,
    isEndReached,
    load,
    refresh: useCallback(
      (isAtTop?: () => boolean) => fetchPage({ isRefreshing: true, isAtTop }),
      [fetchPage],
    ),
    paging: {
      isFetching,
      hasFailed,
      loadNext: useCallback(() => {
        if (!isEndReached) void fetchPage({})
      }, [fetchPage, isEndReached]),
    },
  }
}
