/*
 * Covers the four combinations of call letters and label that decide a title, two of which leave
 * the video's own title unchanged.
 */
import type { WatchTeaser } from '@/data/watch'
import { getCardTitle } from './ListItem'

test.each([
  ['KPAL', 'Live Broadcast', 'KPAL News at Six'],
  ['KPAL', 'Weather', 'News at Six'],
  [null, 'Live Broadcast', 'News at Six'],
  [null, 'Weather', 'Latest Weathercast'],
])('a video of the station %s with the label "%s" has the title "%s"', (callLetters, label, title) => {
  const video = { title: 'News at Six', callLetters, analytics: { label } } as WatchTeaser
  expect(getCardTitle(video)).toBe(title)
})
