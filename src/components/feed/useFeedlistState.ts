import { useState } from 'react'
import { isTeaser, selectError, selectFormattedTeasers, selectIsFetching } from '@/data/feeds'
import { useAppSelector } from '@/data/hooks'

export enum FeedListStates {
  loading = 'loading',
  error = 'error',
  ready = 'ready',
}

/**
 * Returns whether a section shows a skeleton, an error or its stories. Fetches that another component has started
 * count, too. Once the state is `ready`, it no longer changes, so a failed fetch does not hide any stories.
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
