/*
 * Combines a polled query for the first page with requests for later pages. A new first page is
 * merged into `known` during render, and `loadNextPage` asks for the page whose number equals the
 * count of pages held. The merged pages then lose their duplicates and get ad slots before the
 * caller sees them.
 */
import { useCallback, useMemo, useRef, useState } from 'react'
import { selectPropertyConfigId, selectVideoShortsCallLetterOverride } from '@/config'
import { useAppDispatch, useAppSelector } from '../hooks'
import { socialApi, useGetVideoShortsQuery, type VideoShortsPage } from '../socialApi'
import { useAutoRetry } from '../connection/useAutoRetry'
import { clipsOf, hasMorePages, NO_PAGES, withFirstPage, withNextPage } from './clipPages'
import { injectAds } from './FeedItem'

const POLL_INTERVAL_MS = 60_000

/** Loads the station's clips page by page and inserts ad slots. The first page reloads every minute. */
export function useVideoShorts() {
  const dispatch = useAppDispatch()
  const callLetters = useAppSelector(selectVideoShortsCallLetterOverride) || selectPropertyConfigId()
  const {
    data: firstPage,
    isError,
    isFetching,
    fulfilledTimeStamp,
    refetch,
  } = useGetVideoShortsQuery(
    { callLetters, page: 0 },
    { pollingInterval: POLL_INTERVAL_MS, refetchOnFocus: true, refetchOnMountOrArgChange: true },
  )
  useAutoRetry(isError, refetch)

  const [known, setKnown] = useState(NO_PAGES)
  const [seenPage, setSeenPage] = useState<VideoShortsPage>()
  // Setting state here makes React render again with the merged list at once. Without `seenPage`,
  // the same page would be merged on every render, in an endless loop.
  if (firstPage !== seenPage) {
    setSeenPage(firstPage)
    if (firstPage) setKnown(withFirstPage(known, firstPage))
  }

  const isLoading = useRef(false)
  const [hasFailed, setFailed] = useState(false)
  const loadNextPage = useCallback(async () => {
    // A ref changes immediately, so it also stops a second call made before the next render.
    if (!hasMorePages(known) || isLoading.current) return
    isLoading.current = true
    // Don't use a cached response, because other clips may have moved to this page since it was cached.
    const { data } = await dispatch(
      socialApi.endpoints.getVideoShorts.initiate(
        { callLetters, page: known.pages.length },
        { subscribe: false, forceRefetch: true },
      ),
    )
    isLoading.current = false
    // A wrong page number also counts as a failure, because `withNextPage` then returns the same
    // object. This check uses the list at the time of the request, but the update below uses the
    // latest one, so it drops the page if the first clip has changed meanwhile.
    setFailed(!data || withNextPage(known, known, data) === known)
    if (data) setKnown((now) => withNextPage(now, known, data))
  }, [dispatch, callLetters, known])
  useAutoRetry(hasFailed, loadNextPage)

  const videoDataWithAds = useMemo(() => injectAds(clipsOf(known)), [known])
  return {
    videoDataWithAds,
    isLoading: isFetching && videoDataWithAds.length === 0,
    refetch,
    loadNextPage,
    loadedAt: fulfilledTimeStamp,
  }
}
