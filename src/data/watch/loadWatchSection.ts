import { selectPropertyConfigSiteSlug, selectWatchBaseUrls, selectWatchSections } from '@/config'
import {
  selectShouldUseWatchTeaserResponse,
  selectWatchSource,
  selectWatchTeaserResponse,
  selectWatchTeaserResponseCode,
  SOURCE,
} from '../debug'
import type { HttpClient } from '../http'
import { MAX_REPEATED_PAGES, nextOffset, PAGE_OVERLAP } from '../paging'
import type { RootState } from '../rootReducer'
import { selectLanguageCode } from '../strings'
import { requestWatchTeasers, type WatchImageSettings } from './requests'
import { LATEST_NEWS, WatchSections, type WatchFeed, type WatchPage, type WatchTeaser } from './types'
import { withoutDuplicates } from './watchFeedModel'
import { withAdParams } from './withAdParams'

export type WatchSection = ReturnType<typeof selectWatchSections>[number]

/** Returns the section with its latest remote settings. Unchanged if the station has removed the section. */
export const currentSection = (section: WatchSection): WatchSection =>
  selectWatchSections().find(({ name }) => name === section.name) ?? section

/** Name of the section in the reader's language. Falls back to `name`. */
export const getDisplayName = ({ name, languageCodeToDisplayName }: WatchSection, languageCode: string) =>
  languageCodeToDisplayName[languageCode]?.trim() || name

/** Requests a page of a section from the content service. Only the first page has featured videos. */
export function requestWatchSection(
  client: HttpClient,
  section: WatchSection,
  state: RootState,
  imageSettings: WatchImageSettings,
  { featuredOnly = false, pageSize = section.pageSize, offset = 0 } = {},
): Promise<WatchPage> {
  const query = {
    siteSlug: selectPropertyConfigSiteSlug(),
    sectionSlug: section.url,
    sectionName: section.name,
    sectionDisplayName: getDisplayName(section, selectLanguageCode(state)),
    videoType: section.videoType,
    featuredType: offset === 0 ? section.featuredType : 0,
    featuredOnly,
    pageSize,
    offset,
  }
  return requestWatchTeasers(client, selectWatchBaseUrls().v2, query, imageSettings)
}

/** Makes the client return the mocked response from the debug settings while the Watch source is `MOCK`. */
function applyDebugSource(client: HttpClient, state: RootState) {
  if (selectWatchSource(state) !== SOURCE.MOCK) return
  client.toggleMockMode()
  if (selectShouldUseWatchTeaserResponse(state))
    client.setMockResponse({
      status: selectWatchTeaserResponseCode(state),
      data: selectWatchTeaserResponse(state),
    })
}

const adParamsOf = ({ assetId, analytics: { label } }: WatchTeaser) =>
  assetId || label === LATEST_NEWS ? undefined : { videoType: label, screen: 'watch' }

export const isLiveSection = (name: string) => name.toLowerCase() === WatchSections.LIVE.toLowerCase()

/** Loads a section's first page, or appends the next page to `loaded`. Adds ad parameters to the video URLs. */
export async function loadWatchSection(
  client: HttpClient,
  section: WatchSection,
  state: RootState,
  imageSettings: WatchImageSettings,
  loaded?: WatchFeed,
  minCount = 0,
): Promise<WatchFeed> {
  applyDebugSource(client, state)
  const { offset, model } = loaded ?? { offset: 0 }
  const page = await requestWatchSection(client, section, state, imageSettings, {
    // All live streams are featured videos.
    featuredOnly: isLiveSection(section.name),
    pageSize: loaded ? section.pageSize + PAGE_OVERLAP : Math.max(section.pageSize, minCount),
    offset,
  })
  const teasers = await withAdParams(page.teasers, adParamsOf)
  const grown = withoutDuplicates({
    featured: model?.featured ?? (await withAdParams(page.featured, adParamsOf)),
    teasers: [...(model?.teasers ?? []), ...teasers],
  })
  const isRepeated = grown.teasers.length === model?.teasers.length
  const repeatedPages = isRepeated ? (loaded?.repeatedPages ?? 0) + 1 : 0
  return {
    model: grown,
    offset: nextOffset(offset + page.sentCount),
    repeatedPages,
    isEndReached: page.sentCount < section.pageSize || repeatedPages === MAX_REPEATED_PAGES,
  }
}
