import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { selectSiteSlug } from '@/config'
import { retryEvents } from '@/data/connection/retryEvents'
import { selectStoryScreenDebugError } from '@/data/debug'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { isGone } from '@/data/http'
import { addToReadHistory } from '@/data/readHistory'
import { fetchStory, selectIsGone, selectIsLoading, selectStory, setActiveStory } from '@/data/story'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'
import type { StoryParams } from '@/navigation'

/**
 * Loads the story of a route when the reader opens the screen, and reloads it if the reader returns after more than
 * `MAX_AGE_MS`. If loading fails, retries automatically, for example when the network returns.
 */
export function useStory({ uuid, url, sectionConfig }: StoryParams) {
  const dispatch = useAppDispatch()
  const story = useAppSelector((state) => selectStory(state, uuid))
  const isLoading = useAppSelector((state) => selectIsLoading(state, uuid))
  const isWithdrawn = useAppSelector((state) => selectIsGone(state, uuid))
  const isErrorSimulated = useAppSelector(selectStoryScreenDebugError)
  const [isRequested, setIsRequested] = useState(false)
  const requestedAt = useRef(-Infinity)
  const hasLoaded = useRef(false)
  const section = sectionConfig?.section ?? ''

  const load = useCallback(() => {
    setIsRequested(true)
    requestedAt.current = Date.now()
    dispatch(fetchStory(uuid, section, selectSiteSlug(), url, hasLoaded.current)).then(
      () => {
        hasLoaded.current = true
      },
      // `fetchStory` reports the error. Without this reset, `loadIfOld` would not retry until `MAX_AGE_MS` has passed.
      (error) => {
        if (!isGone(error)) requestedAt.current = -Infinity
      },
    )
  }, [dispatch, uuid, section, url])

  // Load only while this screen is focused, because a loaded story counts as read.
  useFocusEffect(
    useCallback(() => {
      const loadIfOld = () => {
        if (ageOf(requestedAt.current) > MAX_AGE_MS) load()
      }
      loadIfOld()
      return retryEvents.listen(loadIfOld)
    }, [load]),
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
  const hasFailed = isErrorSimulated || (isRequested && !story && !isLoading)
  /** Whether a newer version of the story may still arrive. */
  const isReloading = !isRequested || isLoading
  return { story, isReloading, hasFailed, isGone: isWithdrawn, retry: load }
}
