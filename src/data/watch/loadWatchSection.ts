import { selectPropertyConfigSiteSlug, selectWatchBaseUrls, type selectWatchSections } from '@/config'
import {
  selectShouldUseWatchTeaserResponse,
  selectWatchSource,
  selectWatchTeaserResponse,
  selectWatchTeaserResponseCode,
  SOURCE,
} from '../debug'
import type { HttpClient } from '../http'
import type { RootState } from '../rootReducer'
import { selectLanguageCode } from '../strings'
import { requestWatchTeasers, type WatchPictures } from './requests'
import { LATEST_NEWS, WatchSections, type WatchFeedModel, type WatchTeaser } from './types'
import { withAdParams } from './withAdParams'

export type WatchSection = ReturnType<typeof selectWatchSections>[number]

/** A section's first page as the content service gives it. */
export function requestWatchSection(
  client: HttpClient,
  section: WatchSection,
  state: RootState,
  pictures: WatchPictures,
  { featuredOnly = false, pageSize = section.pageSize } = {},
): Promise<WatchFeedModel> {
  const query = {
    siteSlug: selectPropertyConfigSiteSlug(),
    sectionSlug: section.url,
    sectionName: section.name,
    sectionDisplayName: section.languageCodeToDisplayName[selectLanguageCode(state)] ?? '',
    videoType: section.videoType,
    featuredType: section.featuredType,
    featuredOnly,
    pageSize,
    offset: 0,
  }
  return requestWatchTeasers(client, selectWatchBaseUrls().v2, query, pictures)
}

/** Makes the client answer with what a developer has chosen in place of the content service. */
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

/** A section's first page, its videos telling the ads where they play. */
export async function loadWatchSection(
  client: HttpClient,
  section: WatchSection,
  state: RootState,
  pictures: WatchPictures,
): Promise<WatchFeedModel> {
  applyDebugSource(client, state)
  // The live streams are all featured ones.
  const featuredOnly = section.name.toLowerCase() === WatchSections.LIVE.toLowerCase()
  const { featured, teasers } = await requestWatchSection(client, section, state, pictures, { featuredOnly })
  return {
    featured: await withAdParams(featured, adParamsOf),
    teasers: await withAdParams(teasers, adParamsOf),
  }
}
