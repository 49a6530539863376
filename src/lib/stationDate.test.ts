/*
 * Checks the date parts for fixed UTC instants, so the results don't depend on the device's time
 * zone.
 */
import { getStationDate } from './stationDate'

// 02:30 UTC falls on the previous day in New York: 9:30 PM in winter, 10:30 PM in summer.
test.each([
  ['2025-01-08T02:30:00Z', 'Tue January 7 2025 09:30 PM'],
  ['2025-07-08T02:30:00Z', 'Mon July 7 2025 10:30 PM'],
  ['2025-01-07T05:00:00Z', 'Tue January 7 2025 12:00 AM'],
  ['2025-01-07T17:05:00Z', 'Tue January 7 2025 12:05 PM'],
])('formats %s as %s in the time zone of New York', (date, expected) => {
  const { weekday, day, year, time } = getStationDate(date, 'America/New_York')!
  expect(`${weekday} ${day} ${year} ${time}`).toBe(expected)
})

test.each(['', 'soon', undefined])('%p is not a valid date', (date) =>
  expect(getStationDate(date)).toBeUndefined(),
)
