import { selectPropertyConfigId, selectPropertyConfigSiteSlug } from '@/config'
import { programGuide, type WatchShowtimesProgramme, type WatchShowtime } from './types'

const MAX_PROGRAMMES_PER_CHANNEL = 30

/** Whether the list contains all names. Also true if there is no list. */
export const findItemInList = (list: string[] | undefined, names: string[]) =>
  list === undefined || names.every((name) => list.includes(name))

/** Whether a programme is a news show that the app streams while it is on the air. */
export function checkIsLiveShow(
  programme: WatchShowtimesProgramme,
  stationDisplayName: string | undefined,
): boolean {
  const categories = programme.category?.map(({ value }) => value)
  if (findItemInList(categories, ['News', 'Live']) || findItemInList(categories, ['Local Programming']))
    return true

  const title = programme.title.value.toLowerCase()
  const holds = (name: string | undefined) => Boolean(name) && title.includes(name!.toLowerCase())
  const words = title.split(/\W+/)
  const id = selectPropertyConfigId().toLowerCase()
  const namesStation = id !== '' && words.some((word) => word.startsWith(id))
  return (
    holds(stationDisplayName) ||
    (namesStation && words.includes('news')) ||
    holds(selectPropertyConfigSiteSlug()) ||
    /local.*news|news.*local/s.test(title)
  )
}

/** Formats the start time as "7:05 pm", in the device's time zone. */
function localStartTime({ start }: WatchShowtimesProgramme): string {
  const [, year, month, day, hour, minute] = /^(\d{4})(\d\d)(\d\d)(\d\d)(\d\d)/.exec(start)?.map(Number) ?? []
  const local = new Date(Date.UTC(year!, month! - 1, day, hour, minute))
  const hours = local.getHours()
  return `${hours % 12 || 12}:${String(local.getMinutes()).padStart(2, '0')} ${hours < 12 ? 'am' : 'pm'}`
}

/** Returns a flat list of programmes, ordered by channel. Throws if the response is not a program guide. */
function programmesByChannel(response: unknown): WatchShowtimesProgramme[] {
  const guide = programGuide(response)
  if (!guide) throw new Error('The answer is no program guide')
  const { channel, programme } = guide
  const usable = programme.filter(({ start }) => /^\d{12}/.test(start))
  return channel.flatMap(({ id }) =>
    usable.filter((entry) => entry.channel === id).slice(0, MAX_PROGRAMMES_PER_CHANNEL),
  )
}

/** Returns the start times of the live shows, without duplicates. */
export function mapWatchShowtimesResponseToModel(guide: unknown, stationDisplayName?: string) {
  const live = programmesByChannel(guide).filter((entry) => checkIsLiveShow(entry, stationDisplayName))
  return { showtimes: [...new Set(live.map(localStartTime))] }
}

export function mapWatchShowtimesResponseToModelV2(
  guide: unknown,
  stationDisplayName?: string,
): { showtimes: WatchShowtime[] } {
  return {
    showtimes: programmesByChannel(guide).map((entry) => ({
      startTime: localStartTime(entry),
      isLive: checkIsLiveShow(entry, stationDisplayName),
      title: entry.title.value,
    })),
  }
}
