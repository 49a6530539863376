import { useEffect, useEffectEvent } from 'react'
import { useAppDispatch, useAppSelector } from '../hooks'
import { selectActiveStoryUuid } from '../story'
import { useAutoRetry } from '../connection/useAutoRetry'
import { getNumComments, selectCommentStatus, selectNumComments } from './commentingSlice'

/** Returns a story's last known number of comments. Reloads it each time the reader opens or returns to the story. */
export function useCommentsCount(storyUuid = '') {
  const dispatch = useAppDispatch()
  const isActive = useAppSelector(selectActiveStoryUuid) === storyUuid
  const numComments = useAppSelector((state) => selectNumComments(state, storyUuid))

  const loadCount = () => void dispatch(getNumComments(storyUuid))
  const askNow = useEffectEvent(loadCount)
  useEffect(() => {
    if (isActive) askNow()
  }, [isActive])
  useAutoRetry(isActive && numComments === '', loadCount)

  return { numComments, numCommentsStatus: useAppSelector(selectCommentStatus) }
}
