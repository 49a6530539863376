import { selectAuth0CallbackUrl, selectSiteSlug } from '@/config'
import { createQueue } from '@/lib/createQueue'
import { isRecord } from '@/lib/kinds'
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

const ACCOUNT_LIMIT_MS = 10_000

/** Who asks, and where: the address of the content service or of the station's site tells the environment. */
export type SignedInReader = {
  siteSlug: string
  baseUrl: string | undefined
  userId: string
  accessToken: string
}

const JSON_HEADERS = { 'Content-Type': 'application/json' }

/** A token from before the phone's clock was put back seems valid for too long: one that is refused is renewed once. */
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
    timeout: ACCOUNT_LIMIT_MS,
  })

/** Any other answer must fail: the next change would be laid over nothing, and lose the reader's data. */
function readAccount(answer: unknown, { userId }: SignedInReader): UserAccount {
  const account =
    isRecord(answer) && ('user_id' in answer || 'user_metadata' in answer) && userAccount(answer)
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
  fetchAccount(client, reader).then((answer) => readAccount(answer, reader))

/** What becomes of a reader's data as it is now; nothing when it needs no change. */
export type MetadataChange = (current: UserMetadata) => UserMetadata | undefined
/** The same, told whose data they are. */
export type ReaderChange = (current: UserMetadata, userId: string) => UserMetadata | undefined

const inTurn = createQueue()

/**
 * The service replaces the whole record, which may have been changed elsewhere: each change is laid over what is
 * there by then. Gives the changed account; null when nothing had to change.
 */
export const requestMetadataChange = (client: HttpClient, reader: SignedInReader, change: ReaderChange) =>
  inTurn(async () => {
    const answer = await fetchAccount(client, reader)
    const changes = change(readAccount(answer, reader).user_metadata, reader.userId)
    if (!changes) return null
    const url = getAuth0BaseUrl(reader.siteSlug, reader.baseUrl) + UPDATE_USER_ACCOUNT_ENDPOINT
    // Also what this app cannot read stays in the account.
    const metadata = { ...(isRecord(answer.user_metadata) && answer.user_metadata), ...changes }
    return readAccount(await postAsReader(client, reader, url, { metadata }), reader)
  })

export async function requestAccountDeletion(client: HttpClient, reader: SignedInReader): Promise<void> {
  if (!reader.userId) throw new Error('No account to delete')
  await fetchAsReader(client, reader, {
    url: getDeleteUserAccountEndpoint(reader.siteSlug, reader.baseUrl, reader.userId),
    method: 'DELETE',
    headers: { source: 'Mobile' },
    answersInWords: true,
  })
}

type PasswordReset = { client_id: string | undefined; connection: string | undefined; email: string }

/** Lets the identity provider send the e-mail with which the reader chooses a new password. */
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
    answersInWords: true,
  })
}

/** The account outside the query cache, for the moments right after a sign-in. */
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
