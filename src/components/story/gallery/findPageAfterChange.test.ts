import { findPageAfterChange } from './findPageAfterChange'
import type { GalleryMediaItem } from './GalleryMediaItem'

const ad = { adUnit: 'gallery' } as GalleryMediaItem
const pagesOf = (names: string) =>
  [...names].map((name) => (name === '-' ? ad : { filename: name, caption: '' }))

it.each([
  ['a picture before it is removed', 'abc-de', 4, 'ac-de', 3],
  ['its own is the last, and removed', 'abc-de', 5, 'abc-', 2],
  ['its own is removed, and an ad takes its place', 'abc-de', 2, 'ab-de', 1],
  ['another one takes the place of one before it', 'abcd', 2, 'acde', 1],
  ['it shows the second of two equal pictures', 'aab', 1, 'aac', 1],
  ['all have new addresses', 'ab-c', 2, 'AB-C', 2],
  ['there are none for a while', 'abc', 2, '', 0],
])('the gallery stays at or near the same image when %s', (_, before, index, now, expected) => {
  expect(findPageAfterChange(index, pagesOf(before), pagesOf(now))).toBe(expected)
})
