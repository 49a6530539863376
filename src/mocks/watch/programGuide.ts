/*
 * Turns a list of slots, each a show and its length in minutes, into program guide entries. Only
 * the lengths are written down: `next` runs through the schedule and gives each entry its start
 * and stop. A changed length therefore moves everything after it, including newscasts that have
 * their time in the title. Times are written in UTC.
 */
import { shows, type Show } from './shows'

type Slot = [show: keyof typeof shows, minutes: number]

const CHANNEL = 'c0a51b9e-6d3f-4e7a-8b12-94f7d20e6a53'
const LOGO = 'http://www.example.com/assets/station-logo.png'
/**
 * Months count from zero, so this is October 14, 2025, 19:00 UTC.
 */
const FIRST_START = Date.UTC(2025, 9, 14, 19)
const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/**
 * 450 minutes. With an evening of 210, a night of 97 and a morning of 683, a day has exactly 1440,
 * so each show returns at the same time the next day.
 */
const afternoon: Slot[] = [
  ['midday', 60],
  ['harbor', 60],
  ['kitchen', 60],
  ['pennies', 30],
  ['news230pm', 30],
  ['news3pm', 60],
  ['news4pm', 60],
  ['news5pm', 30],
  ['nightlyWorld', 30],
  ['spellbound', 30],
]

const night: Slot[] = [
  ['news10pm', 35],
  ['lateDesk', 62],
]

const morning: Slot[] = [
  ['afterMidnight', 30],
  ['lostAndFound', 28],
  ['salvage', 30],
  ['shopping', 25],
  ['overnight', 30],
  ['roundtable', 60],
  ['earlyNews', 30],
  ['news330am', 30],
  ['news4am', 60],
  ['news5am', 60],
  ['breakfast', 120],
  ['secondCup', 60],
  ['frontPorch', 60],
  ['news10am', 60],
]

/**
 * The lengths add up to 210 minutes whichever shows are passed, so the 10 o'clock news starts on
 * time.
 */
const evening = (first: Slot[0], second: Slot[0], third: Slot[0]): Slot[] => [
  ['starCourier', 31],
  [first, 59],
  [second, 60],
  [third, 60],
]

/**
 * Other lengths than `evening`, but the same sum: 35 + 62 + 28 + 25 + 60 = 210.
 */
const lastEvening: Slot[] = [
  ['starCourier', 35],
  ['coldWater', 62],
  ['upstairs', 28],
  ['danceHall', 25],
  ['closeUp', 60],
]

/** Schedule for two full days and the evening of the third, without gaps. */
const schedule: Slot[] = [
  ...afternoon,
  ...evening('coldWater', 'wardNine', 'theOrchard'),
  ...night,
  ...morning,
  ...afternoon,
  ...evening('danceHall', 'upstairs', 'northernLine'),
  ...night,
  ...morning,
  ...afternoon,
  ...lastEvening,
  ...night,
]

/** Formats a timestamp as YYYYMMDDhhmmss. */
const digits = (time: number) => new Date(time).toISOString().replace(/\D/g, '').slice(0, 14)
const dateOnly = (time: number) => `${digits(time).slice(0, 8)}000000`
const english = (value: string) => ({ value, lang: 'eng' })

/**
 * For a start on October 15, "yesterday" gives "20251014000000". Days are UTC days. A fixed date
 * only gets six zeros appended, and a show without `firstShown` gets no date.
 */
function firstShownOn({ firstShown }: Show, start: number): string | undefined {
  if (firstShown === 'today') return dateOnly(start)
  if (firstShown === 'yesterday') return dateOnly(start - DAY)
  return firstShown && `${firstShown}000000`
}

/**
 * Shared by the steps of the `map` below, which must run once and in order.
 */
let next = FIRST_START

const programme = schedule.map(([name, minutes]) => {
  // The annotation is needed because `shows` keeps the exact type of each entry, and some entries
  // have no `rating` or `firstShown`.
  const show: Show = shows[name]
  const start = next
  next += minutes * MINUTE
  const date = firstShownOn(show, start)
  // Spreading undefined adds nothing, so `date` and `rating` are absent, not undefined, for shows
  // without them. The 3 o'clock news has neither.
  return {
    title: english(show.title),
    desc: english(show.desc),
    ...(date && { date }),
    ...(show.rating && { rating: [{ value: show.rating, system: 'VCHIP' }] }),
    category: show.category.map(english),
    start: digits(start),
    stop: digits(next),
    channel: CHANNEL,
  }
})

/** Response of the program guide service for one station. */
export const MOCK_WATCH_SHOWTIMES_RESPONSE = {
  channel: [{ 'display-name': 'KPAL', icon: { src: LOGO }, promo: { src: LOGO }, id: CHANNEL }],
  programme,
}
