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
import { appState } from '@/platform/appState'

/**
 * Looks for new stories when the reader comes back to the app with the section in front. They wait, and
 * nothing moves, until `show` is called.
 */
export function useNewStories(feed: RebuildOptions) {
  const { section, path, title } = feed.sectionConfig
  const dispatch = useAppDispatch()
  const [isEnabled] = useState(selectFfNewStoriesButton)
  const areWaiting = useAppSelector((state) => selectHiddenTeasersCount(state, section) > 0)

  useFocusEffect(
    useCallback(() => {
      if (!isEnabled || !path) return
      return appState.onChange((state) => {
        if (state !== 'active') return
        const { sectionConfig: _, ...native } = feed
        void dispatch(fetchTeasersInBackground({ ...native, section, path, titleFallback: title }))
      })
    }, [dispatch, isEnabled, feed, section, path, title]),
  )

  const show = useCallback(() => {
    dispatch(mergeHiddenTeasers(section))
    void dispatch(setFormattedTeasers(feed))
  }, [dispatch, feed, section])

  return { areWaiting: isEnabled && areWaiting, show }
}
