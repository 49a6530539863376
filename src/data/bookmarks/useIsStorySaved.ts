import { useSyncExternalStore } from 'react'
import { retryEvents } from '../connection/retryEvents'
import { getAllBookmarks, onBookmarksChange } from './bookmarks'

let savedStories: ReadonlySet<string> = new Set()

/** Keeps `savedStories` up to date. All buttons that save a story share this list, so that they always agree. */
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
  // Read the bookmarks again when the reader returns to the app: another browser tab may have changed them, or reading
  // them may have failed.
  const stopRetrying = retryEvents.listen(read)
  return () => {
    unsubscribe()
    stopRetrying()
  }
}

export const useIsStorySaved = (storyId: string): boolean =>
  useSyncExternalStore(subscribe, () => savedStories.has(storyId))
