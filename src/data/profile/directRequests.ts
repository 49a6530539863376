/*
 * Sends requests to the profile service without the query cache. Both exported functions build
 * their headers and body and leave the rest to `post`, which turns failures into errors with a
 * readable message. The account request takes its token from the stored credentials and has a time
 * limit, while the merge check uses the token it is given and sets no limit.
 */
import { selectAuth0CallbackUrl, selectSiteSlug } from '@/config'
import {
  CHECK_MERGE_STATUS_ENDPOINT,
  FIND_ACCOUNT_BY_ID_ENDPOINT,
  getAuth0BaseUrl,
  REQUEST_LIMIT_MS,
  signedInHeaders,
} from './endpoints'
import { getReaderCredentials } from './readerCredentials'
import type { UserAccount } from './types'

/** Whether the account of a new sign-in must be merged with an older one, and on which page. */
export type MergeStatus = { mergeRequired: boolean; mergePageUrl: string }

async function post<Body>(
  path: string,
  baseUrl: string,
  headers: Record<string, string>,
  body: object,
  limitMs?: number,
): Promise<Body> {
  const limit = new AbortController()
  const timer = limitMs === undefined ? undefined : setTimeout(() => limit.abort(), limitMs)
  // Returns a handler for `catch`. An abort makes `fetch` or the reading of the body reject, so
  // the signal is checked to tell a timeout from other failures.
  const failure = (message: string) => () => {
    throw new Error(limit.signal.aborted ? 'Request timeout' : message)
  }
  try {
    const response = await fetch(getAuth0BaseUrl(selectSiteSlug() ?? '', baseUrl) + path, {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
      signal: limit.signal,
    }).catch(failure('Network request failed'))
    if (!response.ok) throw new Error(`HTTP ${response.status}: ${response.statusText}`)
    // The `await` keeps the timer running until the body has been read. Without it, `finally`
    // would clear the timer first, and a stalled body would never time out.
    return await response.json().catch(failure('Failed to parse response'))
  } finally {
    clearTimeout(timer)
  }
}

/** The account outside the query cache, for the moments right after a sign-in. */
export async function fetchUserDataDirect(baseUrl: string): Promise<UserAccount> {
  const { userId, accessToken } = await getReaderCredentials()
  if (!userId) throw new Error('Failed to extract userId from idToken')
  const siteSlug = selectSiteSlug() ?? ''
  const headers = signedInHeaders(accessToken, siteSlug)
  const body = { id: userId, property: siteSlug }
  return post(FIND_ACCOUNT_BY_ID_ENDPOINT, baseUrl, headers, body, REQUEST_LIMIT_MS)
}

export function checkMergeStatus(accessToken: string, baseUrl: string): Promise<MergeStatus> {
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${accessToken}` }
  const body = { siteSlug: selectSiteSlug(), callbackUri: selectAuth0CallbackUrl() }
  return post(CHECK_MERGE_STATUS_ENDPOINT, baseUrl, headers, body)
}
