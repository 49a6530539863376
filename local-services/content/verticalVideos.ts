const PAGE = 10
const LAST_PAGE = 3

/** Neighbours, and the last and the first, show different films. Otherwise, a swipe would seem to do nothing. */
const clips = [
  { film: 'harbor', title: 'How the harbor crew parks 112 boats in nine minutes' },
  { film: 'mountains', title: "We climbed Mount Halvor at 6 a.m. so you don't have to" },
  { film: 'harbor', title: 'This is what a king tide does to Lower Quay' },
  { film: 'city', title: 'Downtown traffic, one week after the new signals' },
  { film: 'radar', title: 'How to read the radar in ten seconds' },
  { film: 'city', title: 'The office tower that has not been dark for 12 years' },
  { film: 'harbor', title: 'The crab fleet, home after 40 days at sea' },
  { film: 'radar', title: 'Ask a meteorologist: why does it smell like rain?' },
  { film: 'harbor', title: 'A day with the fastest oyster boat in Skerry County' },
  { film: 'mountains', title: 'Ten seconds of Mount Halvor at dawn' },
  { film: 'stadium', title: 'The loudest crowd in the state' },
  { film: 'short', title: 'Meet the Stamps, the post office band' },
  { film: 'harbor', title: 'Three knots every sailor should know' },
  { film: 'stadium', title: 'What the Tides sing after a win' },
]

/** One page of the station's short vertical videos. Pages count from 0, and `total_pages` is the last page's number. */
export function verticalVideos(page: number) {
  const data = Array.from({ length: page <= LAST_PAGE ? PAGE : 0 }, (_, nth) => {
    const at = page * PAGE + nth
    const { film, title } = clips[at % clips.length]!
    const part = Math.floor(at / clips.length) + 1
    return {
      url: `https://www.youtube.com/shorts/${film}-${at}`,
      title: part > 1 ? `${title} (part ${part})` : title,
      created_time: new Date(Date.now() - (at * 7 + 2) * 3_600_000).toISOString(),
    }
  })
  return { data, total_pages: LAST_PAGE, current_page: page }
}
