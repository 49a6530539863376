/*
 * Connects a section's loader to React. The loader holds the feed, the running request and the
 * last failure; the hook subscribes to it and derives the items and flags that a screen needs.
 * Loading starts on mount, `open` is handed to the return hook, and a failure turns on automatic
 * retries.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react'
import { useStore } from 'react-redux'
import { hideSnackBar, showLoadingFailure } from '@/components/kit/snackBar'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import type { RootState } from '@/data/rootReducer'
import {
  EMPTY_WATCH_FEED_MODEL,
  getVideos,
  WatchFetchErrors,
  WatchSectionFeed,
  type WatchSection,
} from '@/data/watch'

/** Loads a section's videos, starting with the first page, and returns them with their loading state. */
export function useWatchSectionFeed(section: WatchSection) {
  const store = useStore<RootState>()
  // The loader is created on mount and kept for the component's lifetime. A later change of
  // `section` does not replace it, so a caller that switches sections has to remount, for example
  // with a different `key`.
  const [loader] = useState(() => new WatchSectionFeed(section, store))
  const { feed, running, failure } = useSyncExternalStore(loader.watch, loader.getState)
  const isFocused = useIsFocused()
  // The shared empty model keeps `items` the same array between renders until a feed arrives.
  const model = feed?.model ?? EMPTY_WATCH_FEED_MODEL
  const items = useMemo(() => getVideos(model), [model])

  useEffect(() => void loader.preload(), [loader])

  // An error inside a feed that did load counts as well as a failed request.
  useAutoRetry(failure !== undefined || feed?.error !== undefined, loader.reloadIfNeeded)
  useOnReturn(loader.open)

  // Without items there is no message, and callers have `hasFailed` for that case. The cleanup
  // hides the bar once the failure changes or the screen loses focus.
  const shouldShowMessage = isFocused && items.length > 0
  useEffect(() => {
    if (!failure || !shouldShowMessage) return
    const bar = showLoadingFailure(failure.error === WatchFetchErrors.SYSTEM, loader.retry)
    return () => hideSnackBar(bar)
  }, [failure, shouldShowMessage, loader])

  return {
    /** Undefined until the first page has loaded. */
    feed,
    items,
    isFetching: running !== undefined,
    isRefreshing: running === 'first',
    hasFailed: failure !== undefined,
    /** Whether the service no longer has this section. */
    isGone: failure?.isGone,
    refresh: loader.refresh,
    loadNext: loader.loadNext,
    poll: loader.poll,
    reloadIfNeeded: loader.reloadIfNeeded,
  }
}
