/*
 * Checks which page stays selected when the list of pages changes under the reader.
 */
import { findPageAfterChange } from './findPageAfterChange'
import type { GalleryMediaItem } from './GalleryMediaItem'

const ad = { adUnit: 'gallery' } as GalleryMediaItem
/**
 * Each letter becomes an image with that letter as its filename, and a dash becomes an ad.
 */
const pagesOf = (names: string) =>
  [...names].map((name) => (name === '-' ? ad : { filename: name, caption: '' }))

// In the second row, `e` is gone and the length differs, so the last image up to index 5 is
// chosen: `c`, at 2.
it.each([
  ['an image before it is removed', 'abc-de', 4, 'ac-de', 3],
  ['it was the last image and is removed', 'abc-de', 5, 'abc-', 2],
  ['it is removed and an ad takes its position', 'abc-de', 2, 'ab-de', 1],
  ['an earlier image is removed and a new one is added at the end', 'abcd', 2, 'acde', 1],
  ['it is the second of two equal images', 'aab', 1, 'aac', 1],
  ['all images get new URLs', 'ab-c', 2, 'AB-C', 2],
  ['all images are temporarily missing', 'abc', 2, '', 0],
])('the gallery stays at or near the same image when %s', (_, before, index, now, expected) => {
  expect(findPageAfterChange(index, pagesOf(before), pagesOf(now))).toBe(expected)
})
