/*
 * Describes lists as short strings, so that each case reads as the list before, the latest list
 * and the outcome. The cases cover how the list grows or is replaced, and how the position moves
 * past ads.
 */
import { keyOf, VideoShortsType, type FeedItem } from '@/data/videoShorts'
import {
  adoptNewContent,
  updateShown,
  leaveAd,
  NOTHING_SHOWN,
  skipAd,
  showItem,
  type Shown,
} from './shownItems'

/** Creates a list from a string, in which a letter stands for a video and a digit for an ad. */
const list = (names: string) =>
  [...names].map((name): FeedItem =>
    /\d/.test(name)
      ? { type: VideoShortsType.AD, id: name }
      : { type: VideoShortsType.VIDEO, data: { url: name, title: '', created_time: '' } },
  )
/**
 * The edition starts at 0, so a 1 in an expected result means that the list has started over.
 */
const at = (names: string, visibleIndex: number): Shown => ({ items: list(names), visibleIndex, edition: 0 })
const look = ({ items, visibleIndex, edition }: Shown) => [items.map(keyOf).join(''), visibleIndex, edition]

// With the tab open, "ab1c" and "ax1cde" give "ab1cxde": only the unknown x, d and e are added, at
// the end. In the longest result, "ad-5" is the key of a single ad that `injectAds` places before
// f. With the tab closed, c is missing from "ax", so index 3 is limited to the last item, 1.
it.each([
  ['the first page', NOTHING_SHOWN, 'abc', true, ['abc', 0, 0]],
  ['another page', at('ab1c', 2), 'ab1cd', true, ['ab1cd', 2, 0]],
  ['other clips at the same positions', at('ab1c', 2), 'ax1cde', true, ['ab1cxde', 2, 0]],
  ['a new clip at the start', at('ab1c', 2), 'nab1c', true, ['ab1cn', 2, 0]],
  ['only a new first page', at('ab1cde', 2), 'na', true, ['ab1cden', 2, 0]],
  ['the clips that follow a new first page', at('ab1cden', 2), 'nab1cdefg', true, ['ab1cdenad-5fg', 2, 0]],
  ['no clips', at('ab1c', 2), '', false, ['ab1c', 2, 0]],
  ['other clips while another tab is open', at('ab1c', 3), 'ax', false, ['ax', 1, 0]],
  ['no longer the first clip while another tab is open', at('ab1c', 2), 'b1c', false, ['b1c', 1, 0]],
  ['a new clip at the start while another tab is open', at('ab1c', 2), 'na', false, ['na', 0, 1]],
] as const)('updates the list when the service returns %s', (_, shown, latest, isOpen, expected) => {
  expect(look(updateShown(shown, list(latest), isOpen))).toEqual(expected)
})

it('starts over with new content only when requested, and only if there is any', () => {
  const shown = at('ab1c', 2)
  expect(look(adoptNewContent(shown, list('na')))).toEqual(['na', 0, 1])
  // "b1cd" starts with a clip that the reader has already passed, so it does not count as new, and
  // the same object comes back.
  for (const same of ['ab1cd', 'b1cd']) expect(adoptNewContent(shown, list(same))).toBe(shown)
})

it.each([
  ['ab1c', 2, 3],
  ['ab1c', 1, 1],
])('a reader who leaves %s at item %i returns to item %i', (names, index, expected) => {
  expect(leaveAd(at(names, index)).visibleIndex).toBe(expected)
})

it.each([
  ['from above', 1, 3],
  ['from below', 3, 1],
])('an ad that the reader reaches %s is skipped in the same direction', (_, from, to) => {
  // `showItem` records the direction: from 1 to 2 is forward, so the skip leads to 3; from 3 to 2
  // is back, so it leads to 1.
  const passed = skipAd(showItem(at('ab1c', from), 2))
  expect(passed.visibleIndex).toBe(to)
  // An ad can report its failure twice. The second report must not skip another item.
  expect(skipAd(passed)).toBe(passed)
})
