/*
 * Checks by uuid which story is returned when one list replaces another.
 */
import { findNewStory } from './findNewStory'
import type { Teaser } from './Teaser'

/** A letter stands for a story. Its place in the alphabet is its date. */
const stories = (letters: string) =>
  Array.from(letters, (uuid) => ({ uuid, publishedDate: uuid.charCodeAt(0) }) as Teaser)

// From "fcb" to "fgch", both g and h are newer than f. The result is g, because it comes first in
// the list, not the newest.
test.each([
  ['a new first story', 'fcb', 'gfcb', undefined],
  ['a new story below the first one', 'fcb', 'fgcb', 'g'],
  ['two new stories, the newer one further down', 'fcb', 'fgch', 'g'],
  ['an old story that fills a gap, and a new one', 'fcb', 'facg', 'g'],
  ['a story that has moved up, and a new one', 'fcb', 'fbcg', 'g'],
  ['no newer story', 'fcb', 'fdcb', undefined],
])('%s', (_, shown, latest, expected) => {
  expect(findNewStory(stories(shown), stories(latest))?.uuid).toBe(expected)
})
