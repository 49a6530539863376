import { selectIdentityTenant } from '@/config'
import { readIdToken } from '@/lib/idToken'
import { getStoredCredentials } from '@/platform/identity'

/** So long the access token must still be valid, in seconds. */
const SHORTEST_LIFE = 60

/**
 * The signed-in reader's id and an access token for the next request, another one than that which the service has
 * refused. Fails while signed out.
 */
export async function getReaderCredentials(refusedToken?: string) {
  const tenant = selectIdentityTenant()
  if (!tenant) throw new Error('The station has no identity provider')
  const { idToken, accessToken } = await getStoredCredentials(tenant, SHORTEST_LIFE, refusedToken)
  return { userId: readIdToken(idToken)?.sub, accessToken }
}
