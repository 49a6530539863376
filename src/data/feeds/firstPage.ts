import { listOf, required, recordOf, string, type Parsed } from '@/lib/parsers'
import { HttpClient, type NetworkRequest } from '../http'
import { FeedSectionSlugs, remoteTeaser } from './Teaser'

export type FirstPageSource = {
  /** Path of the section on the site. */
  path: string
  baseUrl: string
  siteSlug: string
  /** Number of stories in each group of Top Stories. */
  size?: number
}

const requestOf = ({ path, baseUrl, siteSlug, size = 5 }: FirstPageSource): NetworkRequest => ({
  url: `${baseUrl}/teaserdata/${siteSlug}${path}`,
  params: path === FeedSectionSlugs.TOP_STORIES ? { size } : undefined,
})

const teaserGroup = recordOf({ title: string, teasers: required(listOf(remoteTeaser)) })
const teaserGroups = listOf(teaserGroup)
type TeaserGroup = Parsed<typeof teaserGroup>

/** Fails when the response has stories, but none with an id or a URL. A section without stories is valid. */
async function load(request: NetworkRequest): Promise<TeaserGroup[]> {
  const response = await new HttpClient().fetchV2<unknown[]>(request)
  const groups = teaserGroups(response)
  if (!groups || (groups.length === 0 && response.length > 0)) throw new Error('The answer holds no stories')
  const teasers = groups.flatMap((group) => group.teasers)
  if (teasers.length > 0 && !teasers.some(({ uuid }) => uuid))
    throw new Error('No story of the answer has an id')
  return groups
}

/** Latest response for each URL. `nth` is the number of its request. */
const latest = new Map<string, { nth: number; groups: TeaserGroup[] }>()
let requests = 0

/** Responses can arrive out of order. If a newer request for the page has already finished, returns its response. */
async function loadLatest(request: NetworkRequest): Promise<TeaserGroup[]> {
  const nth = ++requests
  const groups = await load(request)
  const known = latest.get(request.url)
  if (known && known.nth > nth) return known.groups
  latest.set(request.url, { nth, groups })
  return groups
}

type RequestedPage = { expiresAt: number; groups: Promise<TeaserGroup[]> }

/** Requested pages by URL. Failed pages are removed, so that the next caller sends a new request. */
const requestedPages = new Map<string, RequestedPage>()

/** Longest time that a prefetched page can wait for its first use. */
const MAX_PREFETCH_AGE_MS = 60_000
/** After the first use of a page, other callers can use the same page for this long. */
const MAX_SHARING_MS = 10_000

/** Also returns false if `expiresAt` is too far in the future, because the device's clock was set back. */
function isFresh({ expiresAt }: RequestedPage): boolean {
  const left = expiresAt - Date.now()
  return left > 0 && left <= MAX_PREFETCH_AGE_MS
}

function requestPage(source: FirstPageSource): RequestedPage {
  const request = requestOf(source)
  for (const [url, page] of requestedPages) if (!isFresh(page)) requestedPages.delete(url)
  const page = { expiresAt: Date.now() + MAX_PREFETCH_AGE_MS, groups: loadLatest(request) }
  requestedPages.set(request.url, page)
  page.groups.catch(() => requestedPages.get(request.url) === page && requestedPages.delete(request.url))
  return page
}

/** Prefetches the section that opens first. If this request fails, opening the section sends a new one. */
export const prefetchFirstPage = (source: FirstPageSource): void => void requestPage(source)

/**
 * Callers that need the same page within a few seconds share one response, for example the feed and its shorts.
 * Refreshing always sends a new request.
 */
export function fetchFirstPage(source: FirstPageSource, isRefreshing = false): Promise<TeaserGroup[]> {
  const known = isRefreshing ? undefined : requestedPages.get(requestOf(source).url)
  const page = known && isFresh(known) ? known : requestPage(source)
  // `MAX_SHARING_MS` starts when the response arrives, because the shorts in the feed request the same page only after
  // the feed has loaded.
  const startSharingTime = () => (page.expiresAt = Math.min(page.expiresAt, Date.now() + MAX_SHARING_MS))
  page.groups.then(startSharingTime, () => {})
  return page.groups
}
