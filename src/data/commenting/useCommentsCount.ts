import { useEffect, useEffectEvent } from 'react'
import { useAppDispatch, useAppSelector } from '../hooks'
import { selectActiveStoryUuid } from '../story'
import { useRetryMoments } from '../connection/useRetryMoments'
import { getNumComments, selectCommentStatus, selectNumComments } from './commentingSlice'

/** Returns a story's last known number of comments, and loads a new number each time the reader opens the story. */
export function useCommentsCount(storyUuid = '') {
  const dispatch = useAppDispatch()
  const isActive = useAppSelector(selectActiveStoryUuid) === storyUuid
  const numComments = useAppSelector((state) => selectNumComments(state, storyUuid))

  const ask = () => void dispatch(getNumComments(storyUuid))
  const askNow = useEffectEvent(ask)
  useEffect(() => {
    if (isActive) askNow()
  }, [isActive])
  useRetryMoments(isActive && numComments === '', ask)

  return { numComments, numCommentsStatus: useAppSelector(selectCommentStatus) }
}
