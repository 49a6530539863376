import { selectWatchSections } from '@/config'
import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { requestWatchSection, type WatchSection } from './loadWatchSection'
import type { WatchPictures } from './requests'
import { LATEST_NEWS, WatchSections, type WatchFeedModel, type WatchTeaser } from './types'
import { withAdParams } from './withAdParams'

const MINUTES: Record<string, number> = { m: 1, h: 60, d: 1440 }
const OLDEST = 4 * 1440

/** Reads the short form of an age, as in "5h"; seconds and no age at all count as 0. */
function ageInMinutes({ timeSincePublish }: WatchTeaser): number {
  const [, count, unit = ''] = /^(\d+)([mhd])$/.exec(timeSincePublish) ?? []
  return Number(count ?? 0) * (MINUTES[unit] ?? 0)
}

/** The last newscast, the first weather video, then the others from new to old, each once. */
function mergeWhatsNew(videos: WatchTeaser[]): WatchTeaser[] {
  const recent = videos.filter((video) => video.uuid && ageInMinutes(video) < OLDEST)
  const newscast = recent.findLast(({ title }) => title === LATEST_NEWS)
  const weather = recent.find(
    ({ sectionName, title }) => sectionName === WatchSections.WEATHER && title !== LATEST_NEWS,
  )
  const first = [newscast, weather].filter((video) => video !== undefined)
  const seen = new Set(first.map(({ uuid }) => uuid))
  const others = recent.filter(({ uuid }) => !seen.has(uuid) && seen.add(uuid))
  return [...first, ...others.sort((one, other) => ageInMinutes(one) - ageInMinutes(other))]
}

/** "What's New" has no list of its own: it is made of the other sections' recent videos. */
export async function loadWhatsNew(
  client: HttpClient,
  state: RootState,
  pictures: WatchPictures,
): Promise<WatchFeedModel> {
  const videosOf = async (section: WatchSection) => {
    try {
      const { featured, teasers } = await requestWatchSection(client, section, state, pictures, {
        pageSize: 100,
      })
      return [...featured, ...teasers]
    } catch (caught) {
      reportError(caught, ERRORS.WATCH_FETCH)
      return []
    }
  }
  const apart: string[] = [WatchSections.WHATS_NEW, WatchSections.LIVE]
  const sections = selectWatchSections().filter(({ name }) => !apart.includes(name))
  const videos = mergeWhatsNew((await Promise.all(sections.map(videosOf))).flat())

  const teasers = await withAdParams(videos, ({ title }) => (title === LATEST_NEWS ? undefined : {}))
  return { featured: [], teasers }
}
