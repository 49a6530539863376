import { useState } from 'react'
import { isTeaser, selectError, selectFormattedTeasers, selectIsFetching } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'

export enum FeedListStates {
  loading = 'loading',
  error = 'error',
  ready = 'ready',
}

/**
 * Which look a section's list has. Until it is ready, the end of each fetch of the section decides, whoever
 * began it; once ready, it stays so. Stories that came before show also when no newer ones can be had.
 */
export function useFeedlistState(section: string, initial = FeedListStates.loading): FeedListStates {
  const isFetching = useAppSelector((state) => selectIsFetching(state, section))
  const hasFailed = useAppSelector((state) => selectError(state, section) !== undefined)
  const hasStories = useAppSelector((state) => selectFormattedTeasers(state, section).some(isTeaser))
  const [state, setState] = useState(initial)
  const [wasFetching, setWasFetching] = useState(isFetching)

  if (isFetching !== wasFetching) {
    setWasFetching(isFetching)
    if (!isFetching && state !== FeedListStates.ready)
      setState(hasFailed && !hasStories ? FeedListStates.error : FeedListStates.ready)
  }
  return state
}
