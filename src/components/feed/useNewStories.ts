import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import {
  fetchTeasersInBackground,
  findNewStory,
  mergeHiddenTeasers,
  reloadShorts,
  selectCuratedAndRegularTeasers,
  selectHiddenTeasersCount,
  setFormattedTeasers,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import type { RootState } from '@/data/rootReducer'
import { MAX_AGE_MS } from '@/lib/ageOf'
import { appState } from '@/platform/appState'

/**
 * Looks for new stories when the reader comes back to the section: always after they have left the app, otherwise if
 * the list is older than `MAX_AGE_MS`. The list does not change until `show` is called.
 */
export function useNewStories(feed: RebuildOptions) {
  const { section, path, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const { getState } = useStore<RootState>()
  const areWaiting = useAppSelector((state) => selectHiddenTeasersCount(state, section) > 0)

  /** Whether to look for new stories at the next return, whatever the age of the list. */
  const isDue = useRef(false)
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state !== 'active') isDue.current = true
      }),
    [],
  )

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
  }, [dispatch, feed, section, path, title])
  useOnReturn(look)
  // The first request can fail, because a phone often needs a moment to reconnect.
  useAutoRetry(useIsFocused() && hasFailed, look)

  /** Adds the new stories to the list. Returns the story to scroll to, or undefined for the top of the list. */
  function show() {
    const getStories = () => selectCuratedAndRegularTeasers(getState(), section)
    const shown = getStories()
    dispatch(mergeHiddenTeasers(section))
    void dispatch(setFormattedTeasers(feed))
    dispatch(reloadShorts())
    return findNewStory(shown, getStories())
  }

  return { areWaiting, show }
}
