import { selectAuth0Client, selectAuth0Domain } from '@/config'
import { readIdToken } from '@/lib/idToken'
import { getStoredCredentials } from '@/platform/identity'

/** So long the access token must still be valid, in seconds. */
const SHORTEST_LIFE = 60

/** The signed-in reader's id and an access token for the next request. Fails while signed out. */
export async function getReaderCredentials() {
  const tenant = { domain: selectAuth0Domain() ?? '', clientId: selectAuth0Client() ?? '' }
  const { idToken, accessToken } = await getStoredCredentials(tenant, SHORTEST_LIFE)
  return { userId: readIdToken(idToken)?.sub, accessToken }
}
