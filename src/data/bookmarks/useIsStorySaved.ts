import { useSyncExternalStore } from 'react'
import { retryMoments } from '../connection/retryMoments'
import { getAllBookmarks, onBookmarksChange } from './bookmarks'

let savedStories: ReadonlySet<string> = new Set()

/** All buttons read the same list, so that they always agree. */
function subscribe(listener: () => void) {
  const read = () =>
    getAllBookmarks().then(
      (bookmarks) => {
        savedStories = new Set(bookmarks.map(({ storyId }) => storyId))
        listener()
      },
      // Keep the previous list.
      () => {},
    )
  void read()
  const stopFollowing = onBookmarksChange(read)
  // Another browser tab may have changed the bookmarks, or reading them may have failed before.
  const stopRetrying = retryMoments.onMoment(read)
  return () => {
    stopFollowing()
    stopRetrying()
  }
}

export const useIsStorySaved = (storyId: string): boolean =>
  useSyncExternalStore(subscribe, () => savedStories.has(storyId))
