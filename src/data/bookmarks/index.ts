export type { Bookmark } from './Bookmark'
export { deleteBookmark, getAllBookmarks, saveBookmark } from './bookmarks'
export * from './useIsStorySaved'
