/*
 * Checks how a screen class is reduced to a plain path and where `gallery` is inserted.
 */
import { normalizeGalleryScreenClassPath, normalizeScreenClassPath } from './screenClass'

// The URL with `[broken` can't be parsed, so it is treated as a path: its query is cut off and
// `//` becomes `/`.
test.each([
  [undefined, undefined],
  ['  ', undefined],
  ['#top', '/'],
  ['?page=2', '/'],
  ['/', '/'],
  ['news/local/', '/news/local'],
  ['/news//local?a=/b/', '/news/local'],
  [' https://www.example.com/news//local/?page=2#top ', '/news/local'],
  ['//www.example.com/news', '/news'],
  ['https://www.example.com', '/'],
  ['https://[broken/news?page=2', '/https:/[broken/news'],
])('the screen class %p becomes %p', (text, path) => expect(normalizeScreenClassPath(text)).toBe(path))

// `gallery` goes before the last segment, unless it is already there.
test.each([
  ['', undefined],
  ['/', '/gallery'],
  ['some-story', '/gallery/some-story'],
  ['/news/local/some-story', '/news/local/gallery/some-story'],
  ['/news/gallery/some-story', '/news/gallery/some-story'],
])('the gallery of the page %p has the screen class %p', (text, path) =>
  expect(normalizeGalleryScreenClassPath(text)).toBe(path),
)
