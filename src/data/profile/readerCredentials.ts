import { selectIdentityTenant } from '@/config'
import { readIdToken } from '@/lib/idToken'
import { getStoredCredentials } from '@/platform/identity'

/** Seconds for which the access token must still be valid. */
const MIN_VALID_SECONDS = 60

/**
 * Returns the signed-in reader's id and an access token for the next request. If the service has refused a token, pass
 * that token to get a new one. Rejects while signed out.
 */
export async function getReaderCredentials(refusedToken?: string) {
  const tenant = selectIdentityTenant()
  if (!tenant) throw new Error('The station has no identity provider')
  const { idToken, accessToken } = await getStoredCredentials(tenant, MIN_VALID_SECONDS, refusedToken)
  return { userId: readIdToken(idToken)?.sub, accessToken }
}
