/*
 * Pins the order in which `getShortsSection` falls back, and that a short key such as `/local`
 * comes back as `/news/local`.
 */
import { getShortsSection } from './resolveSectionPath'

it.each([
  ['/sports', '/news/local', '/sports'],
  ['/local', '', '/news/local'],
  ['/', '/sports', '/sports'],
  ['', '/sports', '/sports'],
  ['/', '/', '/news/local'],
  ['/', undefined, '/news/local'],
])('for a story opened from %s in section %s, shows shorts of %s', (listSection, storySection, expected) => {
  expect(getShortsSection(listSection, storySection)).toBe(expected)
})
