import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { selectFfNewStoriesButton } from '@/config'
import {
  fetchTeasersInBackground,
  mergeHiddenTeasers,
  selectHiddenTeasersCount,
  setFormattedTeasers,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { appState } from '@/platform/appState'

/**
 * Looks for new stories when the reader returns to the app while the section is visible. The list does not change until
 * `show` is called.
 */
export function useNewStories(feed: RebuildOptions) {
  const { section, path, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const [isEnabled] = useState(selectFfNewStoriesButton)
  const areWaiting = useAppSelector((state) => selectHiddenTeasersCount(state, section) > 0)

  const [hasFailed, setHasFailed] = useState(false)
  const fetchNewStories = useCallback(async () => {
    setHasFailed(false)
    const { sectionConfig: _, ...native } = feed
    const found = await dispatch(fetchTeasersInBackground({ ...native, section, path, titleFallback: title }))
    setHasFailed(fetchTeasersInBackground.rejected.match(found))
  }, [dispatch, feed, section, path, title])

  useFocusEffect(
    useCallback(() => {
      if (!isEnabled || !path) return
      return appState.onChange((state) => {
        // After a failure, `useAutoRetry` below fetches again when the reader returns to the app.
        if (state === 'active' && !hasFailed) void fetchNewStories()
      })
    }, [isEnabled, path, fetchNewStories, hasFailed]),
  )
  // The first request after the reader returns to the app can fail, because a phone often needs a moment to reconnect.
  useAutoRetry(hasFailed, fetchNewStories)

  const show = useCallback(() => {
    dispatch(mergeHiddenTeasers(section))
    void dispatch(setFormattedTeasers(feed))
  }, [dispatch, feed, section])

  return { areWaiting: isEnabled && areWaiting, show }
}
