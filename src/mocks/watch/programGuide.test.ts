import { mapWatchShowtimesResponseToModelV2 } from '@/data/watch/showtimesMapper'
import { MOCK_WATCH_SHOWTIMES_RESPONSE } from '.'

it('fills a day without a gap, with nine local newscasts', () => {
  const { programme } = MOCK_WATCH_SHOWTIMES_RESPONSE
  expect(programme.slice(1).map(({ start }) => start)).toEqual(programme.slice(0, -1).map(({ stop }) => stop))

  const { showtimes } = mapWatchShowtimesResponseToModelV2(MOCK_WATCH_SHOWTIMES_RESPONSE, 'KPAL 8')
  expect(showtimes).toHaveLength(30)
  expect(showtimes.filter(({ isLive }) => isLive)).toHaveLength(9)
})
