import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState, type RefObject } from 'react'
import { useStore } from 'react-redux'
import type { ListRef } from '@/components/kit/list'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { selectFfNewStoriesButton } from '@/config'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import {
  fetchTeasersInBackground,
  findNewStory,
  mergeHiddenTeasers,
  reloadShorts,
  selectCuratedAndRegularTeasers,
  selectHiddenTeasersCount,
  setFormattedTeasers,
  type FeedItem,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import type { RootState } from '@/data/rootReducer'
import { MAX_AGE_MS } from '@/lib/ageOf'
import { appState } from '@/platform/appState'
import { keepStoryInPlace } from './scrollToStory'

/**
 * Looks for new stories when the reader comes back to the section: always after they have left the app, otherwise if
 * the list is older than `MAX_AGE_MS`. The list does not change until `show` is called. If the station has turned off
 * the button that calls it, the stories of a list older than `MAX_AGE_MS` appear by themselves.
 */
export function useNewStories(feed: RebuildOptions, listRef: RefObject<ListRef<FeedItem> | null>) {
  const { section, path, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const { getState } = useStore<RootState>()
  const [isEnabled] = useState(selectFfNewStoriesButton)
  const areWaiting = useAppSelector((state) => selectHiddenTeasersCount(state, section) > 0)

  /** Whether to look for new stories at the next return, whatever the age of the list. */
  const isDue = useRef(false)
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state !== 'active' && isEnabled) isDue.current = true
      }),
    [isEnabled],
  )

  const merge = useCallback(() => {
    dispatch(mergeHiddenTeasers(section))
    void dispatch(setFormattedTeasers(feed))
  }, [dispatch, feed, section])

  const [hasFailed, setHasFailed] = useState(false)
  const look = useCallback(async () => {
    if (!path) return
    const { sectionConfig: _, ...native } = feed
    const minAge = isDue.current ? 0 : MAX_AGE_MS
    isDue.current = false
    const found = await dispatch(
      fetchTeasersInBackground({ ...native, section, path, titleFallback: title, minAge }),
    )
    const isFailure = fetchTeasersInBackground.rejected.match(found) && !found.meta.condition
    if (isFailure) isDue.current = true
    setHasFailed(isFailure)
    if (!isEnabled && fetchTeasersInBackground.fulfilled.match(found)) keepStoryInPlace(listRef, merge)
  }, [dispatch, isEnabled, feed, section, path, title, listRef, merge])
  useOnReturn(look)
  // The first request can fail, because a phone often needs a moment to reconnect.
  useAutoRetry(useIsFocused() && hasFailed, look)

  /** Adds the new stories to the list. Returns the story to scroll to, or undefined for the top of the list. */
  function show() {
    const getStories = () => selectCuratedAndRegularTeasers(getState(), section)
    const shown = getStories()
    merge()
    dispatch(reloadShorts())
    return findNewStory(shown, getStories())
  }

  return { areWaiting: isEnabled && areWaiting, show }
}
