/*
 * Completes a request for stories with values from the configuration and the store, so that
 * callers describe only the page. The prefetch and the later load both take size, base URL and
 * site slug from `sourceOf`, which keeps these values the same for both.
 */
import {
  selectAssociatedDomain,
  selectPropertyConfigSiteSlug,
  selectStationLogoPlaceholderLargeUrl,
  selectStationLogoPlaceholderSmallUrl,
  selectTeaserConfigLimit,
  selectTopNavBar,
  selectTopStoriesSectionSize,
} from '@/config'
import { selectBaseUrl } from '../config'
import type { RootState } from '../rootReducer'
import { prefetchFirstPage } from './firstPage'
import { getTeasers, type TeasersRequest } from './getTeasers'
import { handleTeaserImagePlaceholderFallback } from './transformRemoteTeasers'

type Page = Pick<
  TeasersRequest,
  'path' | 'section' | 'source' | 'offset' | 'limit' | 'isInit' | 'isRefreshing' | 'titleFallback'
>

const sourceOf = (state: RootState) => ({
  size: selectTopStoriesSectionSize(),
  baseUrl: selectBaseUrl(state),
  siteSlug: selectPropertyConfigSiteSlug(),
})

/** Requests the stories of the first screen while the splash screen is still visible. */
export const prefetchFirstStories = (state: RootState) =>
  prefetchFirstPage({ ...sourceOf(state), path: selectTopNavBar().sections[0]!.path })

/** Loads a page of stories. Stories without an image get the station's placeholder. */
export async function loadTeasers(state: RootState, page: Page) {
  // The order of the spreads matters: a page may override the configured `limit`, but not the
  // values after it. A `limit` explicitly set to undefined also overrides it, and `getTeasers`
  // then uses 10.
  const teasers = await getTeasers({
    limit: selectTeaserConfigLimit(),
    ...page,
    ...sourceOf(state),
    associatedDomain: selectAssociatedDomain(),
  })
  return handleTeaserImagePlaceholderFallback(
    teasers,
    selectStationLogoPlaceholderLargeUrl(),
    selectStationLogoPlaceholderSmallUrl(),
  )
}
