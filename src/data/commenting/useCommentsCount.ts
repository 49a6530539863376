import { NavigationRouteContext } from '@react-navigation/native'
import { useCallback, useContext, useEffect } from 'react'
import type { StoryParams } from '@/navigation'
import { useAppDispatch, useAppSelector } from '../hooks'
import { selectActiveStoryUuid } from '../story'
import { useRetryMoments } from '../useRetryMoments'
import { getNumComments, selectCommentStatus, selectNumComments } from './commentingSlice'

/** The number of comments under the story that the reader looks at, asked anew for each story. */
export function useCommentsCount() {
  const dispatch = useAppDispatch()
  const uuid = useAppSelector(selectActiveStoryUuid)
  // Below another story, this one keeps its own number: its text would jump when the reader is back.
  const own = useContext(NavigationRouteContext)?.params as Partial<StoryParams> | undefined
  const numComments = useAppSelector((state) => selectNumComments(state, own?.uuid ?? uuid))

  const ask = useCallback(() => {
    if (uuid) void dispatch(getNumComments(uuid))
  }, [dispatch, uuid])
  useEffect(ask, [ask])
  useRetryMoments(numComments === '', ask)

  return { numComments, numCommentsStatus: useAppSelector(selectCommentStatus) }
}
