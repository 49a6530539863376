/*
 * Checks for which reorderings the hook stops the list from following its first visible story,
 * using a fake list.
 */
import { renderHook } from '@testing-library/react'
import type { ListRef } from '@/components/kit/list'
import { TeaserType, type FeedItem } from '@/data/feeds'
import { useIgnoreFarMoves } from './useIgnoreFarMoves'

const storiesOf = (ids: string) =>
  Array.from(ids, (uuid) => ({ uuid, teaserType: TeaserType.Teaser }) as FeedItem)

// Each letter is a story. Example: in 'cdabef', `c` has moved from place 2 to 0, but `d` still
// follows it, so it is kept. In 'eabcdf', `e` has moved from 4 to 0 and has new neighbours.
test.each([
  ['the lead story moves down', true, 'abcdef', 'b', 'bcdaef'],
  ['the lead story moves to the end', true, 'abcdef', 'c', 'bcdefa'],
  ['the stories above move down', true, 'abcdef', 'c', 'cdabef'],
  ['new stories appear above', true, 'abcdef', 'c', 'xyzabcdef'],
  ['other stories are removed', true, 'abcdef', 'e', 'ef'],
  ['the story moves to the top', false, 'abcdef', 'e', 'eabcdf'],
  ['the story moves down', false, 'abcdef', 'b', 'acdebf'],
])('if %s, the first visible story keeps its place: %p', (_, isKept, before, first, after) => {
  const list = {
    props: { data: storiesOf(after) },
    getFirstVisibleIndex: () => before.indexOf(first),
    prepareForLayoutAnimationRender: jest.fn(),
  }
  const listRef = { current: list as unknown as ListRef<FeedItem> }
  const { rerender } = renderHook((items: FeedItem[]) => useIgnoreFarMoves(listRef, items), {
    initialProps: storiesOf(before),
  })
  rerender(list.props.data)
  // Checked before the hook unmounts, because that runs the cleanup once more.
  expect(list.prepareForLayoutAnimationRender).toHaveBeenCalledTimes(isKept ? 0 : 1)
})
