import { selectWatchSections } from '@/config'
import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { handleWatchFetchError } from './handleWatchFetchError'
import { requestWatchSection } from './loadWatchSection'
import type { WatchImageSettings } from './requests'
import { LATEST_NEWS, WatchFetchErrors, WatchSections, type WatchFeed, type WatchTeaser } from './types'
import { getVideos } from './watchFeedModel'
import { withAdParams } from './withAdParams'

const MINUTES: Record<string, number> = { m: 1, h: 60, d: 1440 }
const MAX_AGE_MINUTES = 4 * 1440

/** Parses an age such as "5h". Returns 0 for an age in seconds and for a missing age. */
function ageInMinutes({ timeSincePublish }: WatchTeaser): number {
  const [, count, unit = ''] = /^(\d+)([mhd])$/.exec(timeSincePublish) ?? []
  return Number(count ?? 0) * (MINUTES[unit] ?? 0)
}

/** Puts the newscast and a weather video first, then the others, newest first. Removes duplicates and old videos. */
function mergeWhatsNew(videos: WatchTeaser[]): WatchTeaser[] {
  const recent = videos.filter((video) => video.uuid && ageInMinutes(video) < MAX_AGE_MINUTES)
  const newscast = recent.findLast(({ title }) => title === LATEST_NEWS)
  const weather = recent.find(
    ({ sectionName, title }) => sectionName === WatchSections.WEATHER && title !== LATEST_NEWS,
  )
  const first = [newscast, weather].filter((video) => video !== undefined)
  const seen = new Set(first.map(({ uuid }) => uuid))
  const others = recent.filter(({ uuid }) => !seen.has(uuid) && seen.add(uuid))
  return [...first, ...others.sort((one, other) => ageInMinutes(one) - ageInMinutes(other))]
}

/**
 * Loads "What's New". The service has no list for this section, so this function combines recent videos of the other
 * sections. Sections that fail to load are left out.
 */
export async function loadWhatsNew(
  client: HttpClient,
  state: RootState,
  imageSettings: WatchImageSettings,
): Promise<WatchFeed> {
  const excludedSections: string[] = [WatchSections.WHATS_NEW, WatchSections.LIVE]
  const sections = selectWatchSections().filter(({ name }) => !excludedSections.includes(name))
  const responses = await Promise.allSettled(
    sections.map((section) => requestWatchSection(client, section, state, imageSettings, { pageSize: 100 })),
  )
  const lists = responses.flatMap((result) =>
    result.status === 'fulfilled' ? [getVideos(result.value)] : [],
  )
  const failures = responses.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []))
  // If all sections failed, throw the first error. The caller reports it.
  const thrown = lists.length === 0 ? failures.shift() : undefined
  const errors = failures.map(handleWatchFetchError)
  if (thrown) throw thrown
  // If both kinds of errors occur, return `NETWORK`: the app automatically retries only sections lost to the network.
  const { NETWORK, SYSTEM, NULL } = WatchFetchErrors
  const error = [NETWORK, SYSTEM].find((kind) => errors.includes(kind)) ?? NULL
  const missingSections = sections
    .filter((_, at) => responses[at]?.status === 'rejected')
    .map(({ name }) => name)
  const teasers = await withAdParams(mergeWhatsNew(lists.flat()), ({ title }) =>
    title === LATEST_NEWS ? undefined : {},
  )
  return { model: { featured: [], teasers }, offset: 0, isEndReached: true, error, missingSections }
}
