import { useSyncExternalStore } from 'react'
import { retryMoments } from '../connection/retryMoments'
import { getAllBookmarks, onBookmarksChange } from './bookmarks'

let savedStories: ReadonlySet<string> = new Set()

/** Every button looks at the same list, so that all are right at once. */
function subscribe(listener: () => void) {
  const read = () =>
    getAllBookmarks().then(
      (bookmarks) => {
        savedStories = new Set(bookmarks.map(({ storyId }) => storyId))
        listener()
      },
      // What was read before stays.
      () => {},
    )
  void read()
  const stopFollowing = onBookmarksChange(read)
  // Another tab of the browser may have changed them, or they could not be read before.
  const stopRetrying = retryMoments.onMoment(read)
  return () => {
    stopFollowing()
    stopRetrying()
  }
}

export const useIsStorySaved = (storyId: string): boolean =>
  useSyncExternalStore(subscribe, () => savedStories.has(storyId))
