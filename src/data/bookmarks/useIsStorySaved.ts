import { useSyncExternalStore } from 'react'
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
  return onBookmarksChange(read)
}

export const useIsStorySaved = (storyId: string): boolean =>
  useSyncExternalStore(subscribe, () => savedStories.has(storyId))
