import { selectAuth0CallbackUrl, selectSiteSlug } from '@/config'
import { createQueue } from '@/lib/createQueue'
import { isRecord } from '@/lib/parsers'
import { HttpClient, NetworkError, type NetworkRequest } from '../http'
import {
  CHECK_MERGE_STATUS_ENDPOINT,
  getAuth0BaseUrl,
  getChangeUserPasswordEndpoint,
  getDeleteUserAccountEndpoint,
  getUserAccountDetailsEndpoint,
  UPDATE_USER_ACCOUNT_ENDPOINT,
} from './endpoints'
import { getReaderCredentials } from './readerCredentials'
import { mergeStatus, userAccount, type MergeStatus, type UserAccount, type UserMetadata } from './types'

const ACCOUNT_TIMEOUT_MS = 10_000

/**
 * The signed-in reader and the station. `baseUrl` is the URL of the content service or of the station's site. It
 * determines whether requests go to the live profile service or to a test service.
 */
export type SignedInReader = {
  siteSlug: string
  baseUrl: string | undefined
  userId: string
  accessToken: string
}

const JSON_HEADERS = { 'Content-Type': 'application/json' }

/**
 * If the service refuses the access token, gets a new token and sends the request once more. The service may refuse a
 * token after the device's clock was set back, because the app then sends expired tokens.
 */
async function fetchAsReader<Body>(client: HttpClient, reader: SignedInReader, request: NetworkRequest) {
  const send = (accessToken: string) => {
    const credentials = { Authorization: `Bearer ${accessToken}`, Property: reader.siteSlug }
    return client.fetchV2<Body>({
      ...request,
      headers: { ...JSON_HEADERS, ...credentials, ...request.headers },
    })
  }
  try {
    return await send(reader.accessToken)
  } catch (error) {
    if (!(error instanceof NetworkError) || error.response?.status !== 401) throw error
    const renewed = await getReaderCredentials(reader.accessToken).catch(() => undefined)
    if (renewed?.userId !== reader.userId) throw error
    return send(renewed.accessToken)
  }
}

const postAsReader = <Body>(client: HttpClient, reader: SignedInReader, url: string, body: object = {}) =>
  fetchAsReader<Body>(client, reader, {
    url,
    method: 'POST',
    body: { id: reader.userId, property: reader.siteSlug, ...body },
    timeout: ACCOUNT_TIMEOUT_MS,
  })

/**
 * Throws if the response is not an account. Otherwise the next change would be applied to empty data, and overwrite the
 * account.
 */
function readAccount(response: unknown, { userId }: SignedInReader): UserAccount {
  const account =
    isRecord(response) && ('user_id' in response || 'user_metadata' in response) && userAccount(response)
  if (!account) throw new Error('The answer is no account')
  return { ...account, user_id: account.user_id || userId }
}

const fetchAccount = (client: HttpClient, reader: SignedInReader) =>
  postAsReader<{ user_metadata?: unknown }>(
    client,
    reader,
    getUserAccountDetailsEndpoint(reader.siteSlug, reader.baseUrl),
  )

export const requestUserAccount = (client: HttpClient, reader: SignedInReader) =>
  fetchAccount(client, reader).then((response) => readAccount(response, reader))

/** Returns the changed data of a reader, or undefined when no change is necessary. */
export type MetadataChange = (current: UserMetadata) => UserMetadata | undefined
export type ReaderChange = (current: UserMetadata, userId: string) => UserMetadata | undefined

const enqueue = createQueue()

/**
 * Changes the reader's data. The service replaces the whole object, which may have been changed elsewhere. So each
 * change is applied to data that has just been fetched.
 * Returns the changed account, or null when no change was necessary.
 */
export const requestMetadataChange = (client: HttpClient, reader: SignedInReader, change: ReaderChange) =>
  enqueue(async () => {
    const response = await fetchAccount(client, reader)
    const changes = change(readAccount(response, reader).user_metadata, reader.userId)
    if (!changes) return null
    const url = getAuth0BaseUrl(reader.siteSlug, reader.baseUrl) + UPDATE_USER_ACCOUNT_ENDPOINT
    // Keep all fields of the account, including those that this app cannot parse.
    const metadata = { ...(isRecord(response.user_metadata) && response.user_metadata), ...changes }
    return readAccount(await postAsReader(client, reader, url, { metadata }), reader)
  })

export async function requestAccountDeletion(client: HttpClient, reader: SignedInReader): Promise<void> {
  if (!reader.userId) throw new Error('No account to delete')
  await fetchAsReader(client, reader, {
    url: getDeleteUserAccountEndpoint(reader.siteSlug, reader.baseUrl, reader.userId),
    method: 'DELETE',
    headers: { source: 'Mobile' },
    allowsPlainText: true,
  })
}

type PasswordReset = { client_id: string | undefined; connection: string | undefined; email: string }

/** Makes the identity provider send an e-mail with which the reader can set a new password. */
export async function requestPasswordReset(
  client: HttpClient,
  baseSiteUrl: string | undefined,
  reset: PasswordReset,
): Promise<void> {
  await client.fetchV2({
    url: getChangeUserPasswordEndpoint(baseSiteUrl),
    method: 'POST',
    headers: JSON_HEADERS,
    body: reset,
    allowsPlainText: true,
  })
}

/** Fetches the account without the query cache, for use directly after a sign-in. */
export async function fetchUserDataDirect(baseUrl: string): Promise<UserAccount> {
  const { userId, accessToken } = await getReaderCredentials()
  if (!userId) throw new Error('Failed to extract userId from idToken')
  return requestUserAccount(new HttpClient(), {
    siteSlug: selectSiteSlug() ?? '',
    baseUrl,
    userId,
    accessToken,
  })
}

export const checkMergeStatus = (accessToken: string, baseUrl: string): Promise<MergeStatus> =>
  new HttpClient()
    .fetchV2({
      url: getAuth0BaseUrl(selectSiteSlug() ?? '', baseUrl) + CHECK_MERGE_STATUS_ENDPOINT,
      method: 'POST',
      headers: { ...JSON_HEADERS, Authorization: `Bearer ${accessToken}` },
      body: { siteSlug: selectSiteSlug(), callbackUri: selectAuth0CallbackUrl() },
    })
    .then(mergeStatus)
