import { listOf } from '@/lib/kinds'
import { withoutRepeats } from '@/lib/withoutRepeats'
import { SOURCE } from '../debug'
import { HttpClient } from '../http'
import { fetchFirstPage, type FirstPageSource } from './firstPage'
import { remoteTeaser, type Teaser } from './Teaser'
import { transformRemoteTeasers } from './transformRemoteTeasers'

type FirstPageRequest = FirstPageSource & {
  isRefreshing?: boolean
  /** The section's key, by which the large cards are chosen. */
  section: string
  /** The title of stories whose group has none. */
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
    /** This one or `isRefreshing` asks for the first page. */
    isInit?: boolean
    isRefreshing?: boolean
  }

/** One page of a section's stories. A failure is the caller's. */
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
  // A story may stand in two groups. It must be gone before the large card that opens a group is chosen.
  return transformRemoteTeasers(withoutRepeats(teasers.filter(({ uuid }) => uuid)), section)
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
  // What follows would end the parameter, or the whole query.
  const sectionPath = path.replace(/[?#].*$/s, '')
  const { data } = await new HttpClient().fetchV2<{ data?: unknown }>({
    url: `${baseUrl}/moreteaserdata/${siteSlug}?section=${associatedDomain}${sectionPath}&limit=${limit}&offset=${offset}`,
  })
  return transformRemoteTeasers(teaserList(data) ?? [], section).map((teaser) => ({
    ...teaser,
    sectionTitle: teaser.sectionTitle || titleFallback || '',
  }))
}
