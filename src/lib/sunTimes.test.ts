/*
 * Checks how sunrise and sunset texts are shown, turned into 24-hour times and compared with the
 * clock.
 */
import { daylightShare, displaySuntimes, parseSuntimes } from './sunTimes'

// Hour 0 is shown as 12, because 0 % 12 is 0 and falls back to 12. Noon stays 12 instead of
// becoming 24.
it.each([
  ['06:32:49 am', '6:32 AM', { hour: 6, min: 32 }],
  ['08:45:47 pm', '8:45 PM', { hour: 20, min: 45 }],
  ['00:10:00 am', '12:10 AM', { hour: 0, min: 10 }],
  ['12:05:00 pm', '12:05 PM', { hour: 12, min: 5 }],
  ['08:45:47 PM', '8:45 PM', { hour: 8, min: 45 }],
  ['6:32 am', undefined, { hour: 0, min: 0 }],
  ['24:00:00 am', undefined, { hour: 0, min: 0 }],
  ['06:60:00 am', undefined, { hour: 0, min: 0 }],
  ['x:32:00 am', undefined, { hour: 0, min: 0 }],
  ['06:32:49', undefined, { hour: 0, min: 0 }],
  [undefined, undefined, { hour: 0, min: 0 }],
])('parses the time %p', (text, shown, time) => {
  expect(displaySuntimes(text)).toBe(shown)
  expect(parseSuntimes(text)).toEqual(time)
})

// At 9:00 the share is (540 - 360) / (1080 - 360) = 0.25, in minutes. Without times both ends are
// midnight, so the result is 1 before any division by zero.
it.each([
  ['before sunrise', '06:00:00 am', '06:00:00 pm', 5, 0],
  ['in the morning', '06:00:00 am', '06:00:00 pm', 9, 0.25],
  ['at noon', '06:00:00 am', '06:00:00 pm', 12, 0.5],
  ['at night', '06:00:00 am', '06:00:00 pm', 22, 1],
  ['without times', undefined, undefined, 9, 1],
  ['without times, at midnight', undefined, undefined, 0, 1],
])('calculates the elapsed daylight %s', (_when, sunrise, sunset, hour, share) => {
  expect(daylightShare(sunrise, sunset, new Date(2026, 6, 20, hour))).toBe(share)
})
