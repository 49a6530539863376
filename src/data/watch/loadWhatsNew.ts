import { selectWatchSections } from '@/config'
import { ageOf } from '@/lib/ageOf'
import { formatTimeSince } from '@/lib/timeTexts'
import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { handleWatchFetchError } from './handleWatchFetchError'
import { requestWatchSection, type WatchSection } from './loadWatchSection'
import type { WatchImageSettings } from './requests'
import {
  LATEST_NEWS,
  WatchFetchErrors,
  WatchSections,
  type SectionVideos,
  type WatchFeed,
  type WatchFetchError,
  type WatchTeaser,
} from './types'
import { getVideos } from './watchFeedModel'
import { withAdParams } from './withAdParams'

const MINUTES: Record<string, number> = { m: 1, h: 60, d: 1440 }
const MAX_AGE_MINUTES = 4 * 1440

/** Returns the video's current age, rounded to its unit. Returns 0 for an age in seconds and for a missing age. */
function ageInMinutes({ publishedDate }: WatchTeaser): number {
  const [, count, unit = ''] = /^(\d+)([mhd])$/.exec(formatTimeSince(publishedDate)) ?? []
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
 * sections. It requests only sections whose `earlier` videos are at least `maxAge` milliseconds old. If a section fails
 * to load, its earlier videos stay, and the result contains the `error`.
 */
export async function loadWhatsNew(
  client: HttpClient,
  state: RootState,
  imageSettings: WatchImageSettings,
  earlier: SectionVideos[],
  maxAge: number,
): Promise<WatchFeed> {
  const errors: WatchFetchError[] = []
  const loadVideos = async (section: WatchSection): Promise<SectionVideos> => {
    const { name } = section
    const known = earlier.find((videos) => videos.name === name)
    if (known && ageOf(known.loadedAt) < maxAge) return known
    try {
      const page = await requestWatchSection(client, section, state, imageSettings, { pageSize: 100 })
      return { name, videos: getVideos(page), loadedAt: Date.now() }
    } catch (error) {
      errors.push(handleWatchFetchError(error))
      return { name, videos: known?.videos ?? [], loadedAt: -Infinity }
    }
  }
  const excludedSections: string[] = [WatchSections.WHATS_NEW, WatchSections.LIVE]
  const sections = await Promise.all(
    selectWatchSections()
      .filter(({ name }) => !excludedSections.includes(name))
      .map(loadVideos),
  )
  const [firstError] = errors
  // If other sections have loaded, the network works.
  const error = firstError && errors.length < sections.length ? WatchFetchErrors.SYSTEM : firstError
  const videos = mergeWhatsNew(sections.flatMap((section) => section.videos))
  const teasers = await withAdParams(videos, ({ title }) => (title === LATEST_NEWS ? undefined : {}))
  return { model: { featured: [], teasers }, offset: 0, isEndReached: true, sections, error }
}
