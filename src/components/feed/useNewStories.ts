import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { selectFfNewStoriesButton } from '@/config'
import {
  fetchTeasersInBackground,
  mergeHiddenTeasers,
  selectHiddenTeasersCount,
  setFormattedTeasers,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { retryEvents } from '@/data/connection/retryEvents'
import { appState } from '@/platform/appState'

/**
 * Looks for new stories after the reader has returned to the app, as soon as the section is visible. The list does not
 * change until `show` is called.
 */
export function useNewStories(feed: RebuildOptions) {
  const { section, path, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const [isEnabled] = useState(selectFfNewStoriesButton)
  const areWaiting = useAppSelector((state) => selectHiddenTeasersCount(state, section) > 0)

  /** Whether the reader has returned to the app since the latest successful request. */
  const [isOutdated, setIsOutdated] = useState(false)
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'active') setIsOutdated(true)
      }),
    [],
  )

  const fetchNewStories = useEffectEvent(() => {
    const { sectionConfig: _, ...native } = feed
    void dispatch(fetchTeasersInBackground({ ...native, section, path, titleFallback: title })).then(
      (found) => setIsOutdated(fetchTeasersInBackground.rejected.match(found)),
    )
  })
  const isFocused = useIsFocused()
  const isDue = isEnabled && !!path && isFocused && isOutdated
  useEffect(() => {
    if (!isDue) return
    fetchNewStories()
    // The first request can fail, because a phone often needs a moment to reconnect.
    return retryEvents.listen(() => fetchNewStories())
  }, [isDue])

  const show = useCallback(() => {
    dispatch(mergeHiddenTeasers(section))
    void dispatch(setFormattedTeasers(feed))
  }, [dispatch, feed, section])

  return { areWaiting: isEnabled && areWaiting, show }
}
