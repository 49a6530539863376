import { random } from '../random'

const PAGE = 10
const LAST_PAGE = 3

const titles = [
  'How the ferry crew parks 112 cars in nine minutes',
  "We tried the 6 a.m. cold plunge so you don't have to",
  'This is what a king tide does to Lower Quay',
  'Biscuit the dog, one week after the storm drain',
  'Chowder in 40 seconds',
  'Inside the clock tower that started again after 12 years',
  'The orca calf from 300 yards away',
  'Ask a meteorologist: why does it smell like rain?',
  'A day with the fastest oyster shucker in Skerry County',
  'Ten seconds of Mount Halvor at dawn',
  'The loudest marching band in the state',
  'Meet Stamps, the post office cat',
  'What the Tides sing after a win',
  'Three knots every sailor should know',
]

/** One page of the station's short vertical videos. Pages count from 0, and `total_pages` is the last page's number. */
export function verticalVideos(page: number) {
  const data = Array.from({ length: page <= LAST_PAGE ? PAGE : 0 }, (_, nth) => {
    const at = page * PAGE + nth
    const luck = random(`short ${at}`)
    const id = Array.from({ length: 11 }, () =>
      luck.pick([...'abcdefghijkmnpqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ23456789']),
    ).join('')
    return {
      url: `https://www.youtube.com/shorts/${id}`,
      title:
        at < titles.length
          ? titles[at]
          : `${titles[at % titles.length]} (part ${Math.floor(at / titles.length) + 1})`,
      created_time: new Date(Date.now() - (at * 7 + 2) * 3_600_000).toISOString(),
    }
  })
  return { data, total_pages: LAST_PAGE, current_page: page }
}
