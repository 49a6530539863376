import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { selectSiteSlug } from '@/config'
import { selectStoryScreenDebugError } from '@/data/debug'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { addToReadHistory } from '@/data/readHistory'
import { fetchStory, selectIsGone, selectIsLoading, selectStory, setActiveStory } from '@/data/story'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import type { StoryParams } from '@/navigation'

/** The story of a route: asked for when it first comes to the front, and again by `retry`. */
export function useStory({ uuid, url, sectionConfig }: StoryParams) {
  const dispatch = useAppDispatch()
  const story = useAppSelector((state) => selectStory(state, uuid))
  const isLoading = useAppSelector((state) => selectIsLoading(state, uuid))
  const isGone = useAppSelector((state) => selectIsGone(state, uuid))
  const isErrorSimulated = useAppSelector(selectStoryScreenDebugError)
  const [isAskedFor, setIsAskedFor] = useState(false)
  const section = sectionConfig?.section ?? ''

  const retry = useCallback(() => {
    // The store tells of a failure, and so does the error reporting.
    dispatch(fetchStory(uuid, section, selectSiteSlug(), url)).catch(() => {})
  }, [dispatch, uuid, section, url])

  useFocusEffect(
    useCallback(() => {
      if (isAskedFor) return
      setIsAskedFor(true)
      retry()
    }, [isAskedFor, retry]),
  )

  // Sharing, saving and the comment count act on the story in front.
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

  // An earlier failure says nothing of the request that is about to start.
  const hasFailed = isErrorSimulated || (isAskedFor && !story && !isLoading)
  // Below another screen it waits until the reader is back: one that comes counts as read.
  useRetryMoments(hasFailed, () => setIsAskedFor(false))
  /** What is shown of an earlier visit can have changed since. */
  const isRenewing = !isAskedFor || isLoading
  return { story, isRenewing, hasFailed, isGone, retry }
}
