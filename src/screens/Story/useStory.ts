import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { selectSiteSlug } from '@/config'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { selectStoryScreenDebugError } from '@/data/debug'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { addToReadHistory } from '@/data/readHistory'
import { fetchStory, selectIsGone, selectIsLoading, selectStory, setActiveStory } from '@/data/story'
import type { StoryParams } from '@/navigation'

/**
 * Loads the story of a route once, when the reader opens the screen. While there is no story to show, retries
 * automatically, for example when the network returns.
 */
export function useStory({ uuid, url, sectionConfig }: StoryParams) {
  const dispatch = useAppDispatch()
  const story = useAppSelector((state) => selectStory(state, uuid))
  const isLoading = useAppSelector((state) => selectIsLoading(state, uuid))
  const isWithdrawn = useAppSelector((state) => selectIsGone(state, uuid))
  const isErrorSimulated = useAppSelector(selectStoryScreenDebugError)
  const [isRequested, setIsRequested] = useState(false)
  const section = sectionConfig?.section ?? ''

  const load = useCallback(() => {
    // `fetchStory` reports the error.
    dispatch(fetchStory(uuid, section, selectSiteSlug(), url)).catch(() => {})
  }, [dispatch, uuid, section, url])

  // Load only while this screen is focused, because a loaded story counts as read.
  useFocusEffect(
    useCallback(() => {
      if (isRequested) return
      setIsRequested(true)
      load()
    }, [isRequested, load]),
  )

  // Make this the active story, because sharing, saving and the comment count use the active story.
  const isStored = story !== undefined
  useFocusEffect(
    useCallback(() => {
      if (isStored) dispatch(setActiveStory(uuid))
    }, [dispatch, isStored, uuid]),
  )

  const readUuid = story?.uuid
  useEffect(() => {
    if (readUuid) void dispatch(addToReadHistory(readUuid))
  }, [dispatch, readUuid])

  // Ignore a failure from an earlier visit until this visit has started its own request.
  const isMissing = isRequested && !story && !isLoading
  // Don't call `load` here: below another screen, the story must not load before the reader returns.
  useAutoRetry(isMissing && !isWithdrawn, () => setIsRequested(false))
  const hasFailed = isErrorSimulated || isMissing
  /** Whether a newer version of the story may still arrive. */
  const isReloading = !isRequested || isLoading
  return { story, isReloading, hasFailed, isGone: isWithdrawn, retry: load }
}
