/*
 * Checks how a raw program guide becomes a schedule: which shows count as live, which programmes
 * are dropped and how start times are written. `at` converts a local time to UTC and the mapper
 * converts it back, so the expected texts don't depend on the machine's time zone.
 */
import { selectPropertyConfigId, selectPropertyConfigSiteSlug } from '@/config'
import {
  checkIsLiveShow,
  mapWatchShowtimesResponseToModel,
  mapWatchShowtimesResponseToModelV2,
} from './showtimesMapper'
import type { WatchShowtimesProgramme } from './types'

/** Creates a programme that starts at `hour` and `minute` in the device's time zone. */
const at = (
  hour: number,
  minute: number,
  title: string,
  ...categories: string[]
): WatchShowtimesProgramme => ({
  channel: '1',
  start: new Date(2026, 0, 5, hour, minute).toISOString().replace(/\D/g, '').slice(0, 14),
  title: { value: title },
  category: categories.map((value) => ({ value })),
})

// "News" counts only together with "Live", while "Local Programming" is enough alone. An empty
// list falls through to the title. There, the id may be just the start of a word, as in the id
// followed by 8, but "news" must also be a word.
test.each([
  ['Morning Show', ['News', 'Live'], true],
  ['Morning Show', ['Local Programming'], true],
  ['Morning Show', ['News', 'Health'], false],
  ['Harbor 8 at Five', [], true],
  [`${selectPropertyConfigId()}8 News at Noon`, [], true],
  [`The ${selectPropertyConfigSiteSlug()} Hour`, [], true],
  ['Your Local Evening News', [], true],
  ['News from Local Schools', [], true],
  ['World News', [], false],
])('the show "%s" with the categories %j is live: %p', (title, categories, isLive) => {
  expect(checkIsLiveShow(at(12, 0, title, ...categories), 'Harbor 8')).toBe(isLive)
})

/**
 * The last three entries must be dropped: one has an unlisted channel, one a start without twelve
 * digits, and one no title.
 */
const guide = {
  channel: [{ id: '1' }],
  programme: [
    at(0, 5, 'Local News'),
    at(12, 0, 'Quiz'),
    at(19, 30, 'Local News'),
    at(19, 30, 'Local News Extra'),
    { ...at(8, 0, 'Local News'), channel: 'unlisted' },
    { ...at(8, 0, 'Local News'), start: '' },
    { channel: '1', start: '20260105190000' } as WatchShowtimesProgramme,
  ],
}

test("the schedule has the programmes of the listed channels, in the device's time zone", () => {
  expect(mapWatchShowtimesResponseToModelV2(guide).showtimes).toEqual([
    { startTime: '12:05 am', isLive: true, title: 'Local News' },
    { startTime: '12:00 pm', isLive: false, title: 'Quiz' },
    { startTime: '7:30 pm', isLive: true, title: 'Local News' },
    { startTime: '7:30 pm', isLive: true, title: 'Local News Extra' },
  ])
  // "Quiz" isn't live, and the two shows at 7:30 pm share one start time.
  expect(mapWatchShowtimesResponseToModel(guide).showtimes).toEqual(['12:05 am', '7:30 pm'])
})

test('a channel shows its first 30 programmes', () => {
  // The guide lists a single channel, so the limit per channel is also the length of the whole
  // schedule.
  const programme = Array.from({ length: 40 }, () => at(9, 0, 'Quiz'))
  expect(mapWatchShowtimesResponseToModelV2({ ...guide, programme }).showtimes).toHaveLength(30)
})
