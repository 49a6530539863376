/*
 * Checks both formats, which round down: 5.9 hours count as 5.
 */
import { formatDuration, formatTimeSince } from './timeTexts'

// Zero means unknown, but 0.4 is a length.
test.each([
  [null, ''],
  [0, ''],
  [0.4, '0:00'],
  [59, '0:59'],
  [217.63, '3:37'],
  [3600, '1:00:00'],
  [12398.36, '3:26:38'],
])('formats a length of %p seconds as %p', (seconds, text) => {
  expect(formatDuration(seconds)).toBe(text)
})

// Half a second floors to 0 and a future time gives a negative age, so no unit fits.
test.each([
  [90, '1m', '1 minutes ago'],
  [25 * 3600, '1d', '1 days ago'],
  [5.9 * 3600, '5h', '5 hours ago'],
  [0.5, '', ''],
  [-60, '', ''],
])('formats a time %p seconds ago as %p', (seconds, short, long) => {
  const time = Date.now() - seconds * 1000
  expect([formatTimeSince(time), formatTimeSince(time, true)]).toEqual([short, long])
})
