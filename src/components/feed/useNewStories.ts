import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { selectFfNewStoriesButton } from '@/config'
import {
  fetchTeasersInBackground,
  mergeHiddenTeasers,
  selectHiddenTeasersCount,
  setFormattedTeasers,
  setRequestedAt,
  type RebuildOptions,
} from '@/data/feeds'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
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

  /** `due` from the reader's return to the app until the search has ended. */
  const [search, setSearch] = useState<'due' | 'failed'>()
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'active') setSearch('due')
      }),
    [],
  )
  // The first request can fail, because a phone often needs a moment to reconnect.
  useAutoRetry(search === 'failed', () => setSearch('due'))

  const isVisible = useIsFocused()
  const isDue = isEnabled && !!path && isVisible && search === 'due'
  const fetchNewStories = useEffectEvent(() => {
    const { sectionConfig: _, ...native } = feed
    void dispatch(fetchTeasersInBackground({ ...native, section, path, titleFallback: title })).then(
      (found) => setSearch(fetchTeasersInBackground.rejected.match(found) ? 'failed' : undefined),
    )
  })
  useEffect(() => {
    if (isDue) fetchNewStories()
  }, [isDue])

  const show = useCallback(() => {
    dispatch(mergeHiddenTeasers(section))
    dispatch(setRequestedAt(Date.now(), section))
    void dispatch(setFormattedTeasers(feed))
  }, [dispatch, feed, section])

  return { areWaiting: isEnabled && areWaiting, show }
}
