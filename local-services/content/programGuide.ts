import { random, uuid } from '../random'

const MINUTE = 60_000
const HOURS = 60

type Show = readonly [title: string, synopsis: string, categories: readonly string[], minutes: number]

const localNews = ['News', 'Local Programming', 'Series']

/** Shows that fill the time between local newscasts. */
const shows: readonly Show[] = [
  [
    'Across America',
    'Headlines, interviews and a cook who never stops talking.',
    ['News', 'Talk', 'Series'],
    120,
  ],
  ['Quiz Me Twice', 'Two teams, one buzzer, no mercy.', ['Game show', 'Series'], 30],
  ['The Long Shelf', 'Collectors bring in what they hope is worth a fortune.', ['Documentary', 'Series'], 90],
  ['Harbor Kitchen', 'Chowder three ways, and a fourth that went wrong.', ['Cooking', 'Series'], 30],
  ['Judge Ashworth', 'A fence, a goat and a very long letter.', ['Reality', 'Law', 'Series'], 30],
  [
    'Night Harbor',
    'The detective finds the parrot "unhelpful, but honest."',
    ['Drama', 'Crime', 'Series'],
    60,
  ],
  ['The World Report', 'The news from everywhere else.', ['News', 'Series'], 30],
  [
    'One Good Song',
    "Singers get a single chance to change the judges' minds.",
    ['Music', 'Reality', 'Series'],
    120,
  ],
  [
    'The Lou Castellane Show',
    'A comedian, a band and a man who trains crows.',
    ['Talk', 'Comedy', 'Series'],
    60,
  ],
  ['Room for One More', 'The twins sell the car. The neighbors buy it.', ['Comedy', 'Series'], 30],
]

/**
 * Lengths of the local newscasts in minutes, by the hour at which they start. The hours are in the computer's time zone,
 * because the app shows the schedule in the time zone of the device.
 */
const newscasts: Record<number, number> = { 5: 60, 6: 60, 12: 30, 16: 60, 17: 30, 18: 30, 23: 35 }

function minutesToNews(at: number): number {
  let minutes = 60 - new Date(at).getMinutes()
  while (!newscasts[new Date(at + minutes * MINUTE).getHours()]) minutes += 60
  return minutes
}

/** The current broadcast and those of the next days, without gaps. */
export function schedule() {
  const now = Date.now()
  const broadcasts = []

  // Start with the last newscast, so that a later schedule has the same shows at the same times.
  let at = new Date(now).setMinutes(0, 0, 0)
  while (!newscasts[new Date(at).getHours()]) at -= 60 * MINUTE

  while (at < now + HOURS * 60 * MINUTE) {
    const time = new Date(at)
    const hour = time.getHours()
    const newsMinutes = time.getMinutes() === 0 ? newscasts[hour] : undefined
    const [title, synopsis, categories, minutes]: Show = newsMinutes
      ? [
          `KPAL 8 News @ ${hour % 12 || 12}`,
          'News, weather and sports from Port Alden and Skerry County.',
          localNews,
          newsMinutes,
        ]
      : random(`guide ${at}`).pick(shows)

    // Shows end early if they would overlap the next newscast.
    const stop = at + (newsMinutes ?? Math.min(minutes, minutesToNews(at))) * MINUTE
    if (stop > now) broadcasts.push({ title, synopsis, categories, start: at, stop })
    at = stop
  }
  return broadcasts
}

const digits = (at: number) => new Date(at).toISOString().replace(/\D/g, '').slice(0, 14)
const english = (value: string) => ({ value, lang: 'eng' })

/** The broadcasts in the format of a TV listings service. */
export function programGuide() {
  const channel = uuid('channel kpal')
  const logo = { src: 'http://www.example.com/station-logo.png' }
  return {
    channel: [{ 'display-name': 'KPAL', icon: logo, promo: logo, id: channel }],
    programme: schedule().map(({ title, synopsis, categories, start, stop }) => ({
      title: english(title),
      desc: english(synopsis),
      category: categories.map(english),
      start: digits(start),
      stop: digits(stop),
      channel,
    })),
  }
}
