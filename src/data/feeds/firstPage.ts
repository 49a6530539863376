import { listOf, needed, recordOf, text, type Of } from '@/lib/kinds'
import { HttpClient, type NetworkRequest } from '../http'
import { FeedSectionSlugs, remoteTeaser } from './Teaser'

export type FirstPageSource = {
  /** The section's path on the site. */
  path: string
  baseUrl: string
  siteSlug: string
  /** How many stories a group of Top Stories has. */
  size?: number
}

const requestOf = ({ path, baseUrl, siteSlug, size = 5 }: FirstPageSource): NetworkRequest => ({
  url: `${baseUrl}/teaserdata/${siteSlug}${path}`,
  params: path === FeedSectionSlugs.TOP_STORIES ? { size } : undefined,
})

const teaserGroup = recordOf({ title: text, teasers: needed(listOf(remoteTeaser)) })
const teaserGroups = listOf(teaserGroup)
type TeaserGroup = Of<typeof teaserGroup>

/** A section without stories is a result; stories of which none can be opened are a failure. */
async function load(request: NetworkRequest): Promise<TeaserGroup[]> {
  const answer = await new HttpClient().fetchV2<unknown[]>(request)
  const groups = teaserGroups(answer)
  if (!groups || (groups.length === 0 && answer.length > 0)) throw new Error('The answer holds no stories')
  const teasers = groups.flatMap((group) => group.teasers)
  if (teasers.length > 0 && !teasers.some(({ uuid }) => uuid))
    throw new Error('No story of the answer has an id')
  return groups
}

/** Of each address, and by which of all requests it came. */
const latest = new Map<string, { nth: number; groups: TeaserGroup[] }>()
let requests = 0

/** A slow service may answer in another order: who asked earlier then has the later answer, too. */
async function loadLatest(request: NetworkRequest): Promise<TeaserGroup[]> {
  const nth = ++requests
  const groups = await load(request)
  const known = latest.get(request.url)
  if (known && known.nth > nth) return known.groups
  latest.set(request.url, { nth, groups })
  return groups
}

type AskedPage = { goodUntil: number; groups: Promise<TeaserGroup[]> }

/** By address. Those that failed are asked for anew. */
const asked = new Map<string, AskedPage>()

/** Older stories are asked for anew: before anybody needed them, and once somebody has. */
const LONGEST_AHEAD_MS = 60_000
const LONGEST_SHARED_MS = 10_000

/** No page has more time left than it began with: the phone's clock was ahead then. */
function isGood({ goodUntil }: AskedPage): boolean {
  const left = goodUntil - Date.now()
  return left > 0 && left <= LONGEST_AHEAD_MS
}

function ask(source: FirstPageSource): AskedPage {
  const request = requestOf(source)
  for (const [url, page] of asked) if (!isGood(page)) asked.delete(url)
  const page = { goodUntil: Date.now() + LONGEST_AHEAD_MS, groups: loadLatest(request) }
  asked.set(request.url, page)
  page.groups.catch(() => asked.get(request.url) === page && asked.delete(request.url))
  return page
}

/** Asks for the section that will be opened first; whoever opens it takes the answer. A failure by then does not count. */
export const askForFirstPage = (source: FirstPageSource): void => void ask(source)

/**
 * The feed, the shorts in it and the neighbouring sections need the same pages at nearly the same time, and share them.
 * Who refreshes wants newer ones.
 */
export function fetchFirstPage(source: FirstPageSource, isRefreshing = false): Promise<TeaserGroup[]> {
  const known = isRefreshing ? undefined : asked.get(requestOf(source).url)
  const page = known && isGood(known) ? known : ask(source)
  // Counted from the answer: on a slow network, the shorts in the feed ask only after it.
  const letAge = () => (page.goodUntil = Math.min(page.goodUntil, Date.now() + LONGEST_SHARED_MS))
  page.groups.then(letAge, () => {})
  return page.groups
}
