import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { FeedListStates, useFeedlistState } from '@/components/feed/useFeedlistState'
import { hideSnackBar, showSnackBar } from '@/components/kit/snackBar'
import { selectFeedIsInError, setFeedIsInError } from '@/data/debug'
import {
  fetchTeasers,
  selectError,
  selectIsEndReached,
  selectIsFetching,
  setFormattedTeasers,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { SNACKBAR_STRING_OPTIONS } from '@/data/strings'
import { linkToNetworkSettings } from '@/platform/systemSettings'

type Page = { isInit?: boolean; isRefreshing?: boolean }

/** Without an answer the connection is to blame, else the service, which may answer better next time. */
function showFailure(hasAnswer: boolean, retry: () => void) {
  const { ERROR_LABEL, LOADING_ERROR, RETRY_CLOSE_BUTTON, CONNECTION_ERROR, SETTINGS_CLOSE_BUTTON } =
    SNACKBAR_STRING_OPTIONS
  showSnackBar({
    prefixLabel: ERROR_LABEL,
    message: hasAnswer ? LOADING_ERROR : CONNECTION_ERROR,
    closeText: hasAnswer ? RETRY_CLOSE_BUTTON : SETTINGS_CLOSE_BUTTON,
    closeCallback: hasAnswer ? retry : linkToNetworkSettings,
  })
}

/** Loads a topic's stories, the first page at once, and tells how that goes. */
export function useTopicFeed(feed: RebuildOptions) {
  const { section, path, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const state = useFeedlistState(section)
  const isFetching = useAppSelector((root) => selectIsFetching(root, section))
  const hasFailed = useAppSelector((root) => selectError(root, section) !== undefined)
  const isEndReached = useAppSelector((root) => selectIsEndReached(root, section))
  const isErrorSimulated = useAppSelector(selectFeedIsInError)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const [hasReturned, setHasReturned] = useState(false)

  const fetchPage = useCallback(
    async function fetchPage(page: Page, isAskedFor = page.isRefreshing): Promise<void> {
      hideSnackBar()
      if (page.isRefreshing) setIsRefreshing(true)
      const result = await dispatch(fetchTeasers({ ...feed, ...page, section, path, titleFallback: title }))
      if (page.isRefreshing) setIsRefreshing(false)
      if (!fetchTeasers.rejected.match(result) || result.meta.condition || page.isInit) return
      // Scrolling asks for a failed page again and again; the reader hears of it once.
      if (isAskedFor || !hasFailed) showFailure(!!result.error.code, () => void fetchPage(page, true))
    },
    [dispatch, feed, section, path, title, hasFailed],
  )

  const load = useCallback(() => {
    dispatch(setFeedIsInError(false))
    void fetchPage({ isInit: true })
  }, [dispatch, fetchPage])
  const loadFirst = useEffectEvent(load)
  useEffect(() => loadFirst(), [])

  useFocusEffect(
    useCallback(() => {
      // Stories that were read meanwhile get their mark.
      void dispatch(setFormattedTeasers(feed))
      // A reader who comes back finds the list, where a pull loads it.
      return () => setHasReturned(true)
    }, [dispatch, feed]),
  )

  return {
    isInError: isErrorSimulated || (state === FeedListStates.error && !hasReturned),
    hasLoaded: state === FeedListStates.ready,
    isFetching,
    hasFailed,
    isEndReached,
    isRefreshing,
    retry: () => {
      setHasReturned(false)
      load()
    },
    refresh: () => fetchPage({ isRefreshing: true }),
    loadNext: useCallback(() => {
      if (!isEndReached) void fetchPage({})
    }, [fetchPage, isEndReached]),
  }
}
