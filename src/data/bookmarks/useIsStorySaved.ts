import { useSyncExternalStore } from 'react'
import { retryEvents } from '../connection/retryEvents'
import { getAllBookmarks, onBookmarksChange } from './bookmarks'

let savedStories: ReadonlySet<string> = new Set()

/** All buttons that save a story read the same list, so that they always agree. */
function subscribe(listener: () => void) {
  const read = () =>
    getAllBookmarks().then(
      (bookmarks) => {
        savedStories = new Set(bookmarks.map(({ storyId }) => storyId))
        listener()
      },
      // If reading fails, keep the previous list.
      () => {},
    )
  void read()
  const unsubscribe = onBookmarksChange(read)
  // Another browser tab may have changed the bookmarks, or reading them may have failed before.
  const stopRetrying = retryEvents.listen(read)
  return () => {
    unsubscribe()
    stopRetrying()
  }
}

export const useIsStorySaved = (storyId: string): boolean =>
  useSyncExternalStore(subscribe, () => savedStories.has(storyId))
