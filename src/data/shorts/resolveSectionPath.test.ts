import { getShortsSection } from './resolveSectionPath'

it.each([
  ['/sports', '/news/local', '/sports'],
  ['/local', '', '/news/local'],
  ['/', '/sports', '/sports'],
  ['', '/sports', '/sports'],
  ['/', '/', '/news/local'],
  ['/', undefined, '/news/local'],
])('below a story from %s in section %s stand shorts of %s', (listSection, storySection, expected) => {
  expect(getShortsSection(listSection, storySection)).toBe(expected)
})
