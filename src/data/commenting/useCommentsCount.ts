import { useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '../hooks'
import { selectActiveStoryUuid } from '../story'
import { getNumComments, selectCommentStatus, selectNumComments } from './commentingSlice'

/** The number of comments under the story that the reader looks at, asked anew for each story. */
export function useCommentsCount() {
  const dispatch = useAppDispatch()
  const uuid = useAppSelector(selectActiveStoryUuid)
  useEffect(() => {
    if (uuid) void dispatch(getNumComments(uuid))
  }, [dispatch, uuid])
  return {
    numComments: useAppSelector(selectNumComments),
    numCommentsStatus: useAppSelector(selectCommentStatus),
  }
}
