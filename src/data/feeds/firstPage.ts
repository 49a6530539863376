import { HttpClient, type NetworkRequest } from '../http'
import { FeedSectionSlugs } from './Teaser'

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

const ask = (request: NetworkRequest) => new HttpClient().fetchV2<unknown[]>(request)

/** A page that was asked for before anybody needs it. */
let ahead: { url: string; askedAt: number; answer: Promise<unknown[]> } | undefined

/** Older stories are asked for anew. */
const LONGEST_AHEAD_MS = 60_000

/** Asks for the section that will be opened first; whoever opens it takes the answer. A failure by then does not count. */
export function askForFirstPage(source: FirstPageSource): void {
  const request = requestOf(source)
  const asked = { url: request.url, askedAt: Date.now(), answer: ask(request) }
  ahead = asked
  asked.answer.catch(() => {
    if (ahead === asked) ahead = undefined
  })
}

export function fetchFirstPage(source: FirstPageSource): Promise<unknown[]> {
  const request = requestOf(source)
  if (ahead?.url !== request.url) return ask(request)
  const { askedAt, answer } = ahead
  ahead = undefined
  return Date.now() - askedAt < LONGEST_AHEAD_MS ? answer : ask(request)
}
