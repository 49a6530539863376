import { listOf } from '@/lib/parsers'
import { withoutDuplicates } from '@/lib/withoutDuplicates'
import { SOURCE } from '../debug'
import { HttpClient } from '../http'
import { fetchFirstPage, type FirstPageSource } from './firstPage'
import { remoteTeaser, type Teaser } from './Teaser'
import { transformRemoteTeasers } from './transformRemoteTeasers'

type FirstPageRequest = FirstPageSource & {
  isRefreshing?: boolean
  /** Key of the section. It determines which stories get a large card. */
  section: string
  /** Title for stories whose group has none. */
  titleFallback?: string
}

type LaterPageRequest = Omit<FirstPageRequest, 'size'> & {
  associatedDomain?: string
  offset?: number
  limit?: number
}

export type TeasersRequest = FirstPageRequest &
  LaterPageRequest & {
    source: SOURCE
    /** Set `isInit` or `isRefreshing` to request the first page. Otherwise the next page is requested. */
    isInit?: boolean
    isRefreshing?: boolean
  }

export async function getTeasers(request: TeasersRequest): Promise<Teaser[]> {
  const { source, section, isInit, isRefreshing, offset = 0, limit = 10 } = request
  if (source === SOURCE.MOCK) {
    const { mockTeasers } = await import('@/mocks/teasers')
    return transformRemoteTeasers(mockTeasers.slice(offset, offset + limit), section)
  }
  return isInit || isRefreshing ? getTeaserData(request) : getMoreTeaserData(request)
}

export async function getTeaserData(request: FirstPageRequest): Promise<Teaser[]> {
  const { section, titleFallback, isRefreshing } = request
  const groups = await fetchFirstPage(request, isRefreshing)
  const teasers = groups.flatMap((group) =>
    group.teasers.map((teaser) => ({ ...teaser, sectionTitle: group.title || titleFallback })),
  )
  // Remove duplicates before `transformRemoteTeasers`, which gives the first story of each group a large card.
  return transformRemoteTeasers(withoutDuplicates(teasers.filter(({ uuid }) => uuid)), section)
}

const teaserList = listOf(remoteTeaser)

export async function getMoreTeaserData(request: LaterPageRequest): Promise<Teaser[]> {
  const {
    path,
    section,
    baseUrl,
    siteSlug,
    associatedDomain = '',
    titleFallback,
    offset = 0,
    limit = 10,
  } = request
  // Remove the path's own query and fragment, and encode `&` and `+`, because the service would misread them.
  const sectionPath = path.replace(/[?#].*$/s, '').replace(/[&+]/g, encodeURIComponent)
  const { data } = await new HttpClient().fetchV2<{ data?: unknown }>({
    url: `${baseUrl}/moreteaserdata/${siteSlug}?section=${associatedDomain}${sectionPath}&limit=${limit}&offset=${offset}`,
  })
  return transformRemoteTeasers(teaserList(data) ?? [], section).map((teaser) => ({
    ...teaser,
    sectionTitle: teaser.sectionTitle || titleFallback || '',
  }))
}
