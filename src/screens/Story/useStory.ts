import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { selectSiteSlug } from '@/config'
import { retryMoments } from '@/data/connection/retryMoments'
import { selectStoryScreenDebugError } from '@/data/debug'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { isGone } from '@/data/http'
import { addToReadHistory } from '@/data/readHistory'
import { fetchStory, selectIsGone, selectIsLoading, selectStory, setActiveStory } from '@/data/story'
import { ageOf } from '@/lib/ageOf'
import type { StoryParams } from '@/navigation'

/** In milliseconds: by then a story may have been corrected or withdrawn. */
const LONGEST_KEPT_MS = 10 * 60_000

/**
 * The story of a route: asked for when it first comes to the front, when the reader comes back to it after a while, at
 * the next moment that may help after a failure, and by `retry`.
 */
export function useStory({ uuid, url, sectionConfig }: StoryParams) {
  const dispatch = useAppDispatch()
  const story = useAppSelector((state) => selectStory(state, uuid))
  const isLoading = useAppSelector((state) => selectIsLoading(state, uuid))
  const isWithdrawn = useAppSelector((state) => selectIsGone(state, uuid))
  const isErrorSimulated = useAppSelector(selectStoryScreenDebugError)
  const [isAskedFor, setIsAskedFor] = useState(false)
  const askedAt = useRef(-Infinity)
  const hasCome = useRef(false)
  const section = sectionConfig?.section ?? ''

  const load = useCallback(() => {
    setIsAskedFor(true)
    askedAt.current = Date.now()
    dispatch(fetchStory(uuid, section, selectSiteSlug(), url, hasCome.current)).then(
      () => {
        hasCome.current = true
      },
      // The store tells of a failure, and so does the error reporting.
      (error) => {
        if (!isGone(error)) askedAt.current = -Infinity
      },
    )
  }, [dispatch, uuid, section, url])

  // Below another screen it waits until the reader is back: one that comes counts as read.
  useFocusEffect(
    useCallback(() => {
      const loadIfOld = () => {
        if (ageOf(askedAt.current) > LONGEST_KEPT_MS) load()
      }
      loadIfOld()
      return retryMoments.onMoment(loadIfOld)
    }, [load]),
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
  /** What is shown of an earlier visit can have changed since. */
  const isRenewing = !isAskedFor || isLoading
  return { story, isRenewing, hasFailed, isGone: isWithdrawn, retry: load }
}
