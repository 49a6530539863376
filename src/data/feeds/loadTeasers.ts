import {
  selectAssociatedDomain,
  selectPropertyConfigSiteSlug,
  selectStationLogoPlaceholderLargeUrl,
  selectStationLogoPlaceholderSmallUrl,
  selectTeaserConfigLimit,
  selectTopStoriesSectionSize,
} from '@/config'
import { selectBaseUrl } from '../config'
import type { RootState } from '../rootReducer'
import { getTeasers, type TeasersRequest } from './getTeasers'
import { handleTeaserImagePlaceholderFallback } from './transformRemoteTeasers'

type Page = Pick<
  TeasersRequest,
  'path' | 'section' | 'source' | 'offset' | 'limit' | 'isInit' | 'isRefreshing' | 'titleFallback'
>

/** A page of the station's stories, each with a picture, if only the station's own. */
export async function loadTeasers(state: RootState, page: Page) {
  const teasers = await getTeasers({
    limit: selectTeaserConfigLimit(),
    ...page,
    size: selectTopStoriesSectionSize(),
    baseUrl: selectBaseUrl(state),
    siteSlug: selectPropertyConfigSiteSlug(),
    associatedDomain: selectAssociatedDomain(),
  })
  return handleTeaserImagePlaceholderFallback(
    teasers,
    selectStationLogoPlaceholderLargeUrl(),
    selectStationLogoPlaceholderSmallUrl(),
  )
}
