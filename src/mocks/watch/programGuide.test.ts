/*
 * Checks the mock schedule itself, then the showtimes the app derives from it.
 */
import { DEFAULT_STATE, SOURCE } from '@/data/debug'
import { store } from '@/data/store'
import { fetchWatchShowtimesV2 } from '@/data/watch'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { MOCK_WATCH_SHOWTIMES_RESPONSE } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

it('fills a day without a gap, with nine local newscasts', async () => {
  const { programme } = MOCK_WATCH_SHOWTIMES_RESPONSE
  // Each start, from the second on, must equal the stop before it.
  expect(programme.slice(1).map(({ start }) => start)).toEqual(programme.slice(0, -1).map(({ stop }) => stop))

  serveOnly({ ffEnableWatchV2: true })
  const debug = { ...DEFAULT_STATE, isDebugging: true, watchSource: SOURCE.MOCK }
  // Overrides the debug settings in a copy of the state, so the shared store stays as it is.
  const showtimes = await fetchWatchShowtimesV2({ ...store.getState(), '@debug': debug })
  expect(showtimes).toHaveLength(30)
  expect(showtimes.filter(({ isLive }) => isLive)).toHaveLength(9)
})
