import { createElement, useEffect, useMemo, type PropsWithChildren } from 'react'
import Auth0, { Auth0Provider, CredentialsManagerError, useAuth0 } from 'react-native-auth0'
import { sessionEnd } from './sessionEnd'
import type { Credentials, Identity, IdentityTenant } from './types'

export { sessionEnd } from './sessionEnd'
export type * from './types'

/** The services take plain bearer tokens; unless told, the SDK asks for tokens that are bound to a key. */
const TOKEN_KIND = { useDPoP: false }

/** What the SDK tells when only a new sign-in helps. */
const ENDED = [
  'NO_CREDENTIALS',
  'INVALID_CREDENTIALS',
  'NO_REFRESH_TOKEN',
  'RENEW_FAILED',
  'SESSION_EXPIRED',
  // The phone's keys have changed: what they locked cannot be read any more.
  'CRYPTO_EXCEPTION',
  'DPOP_KEY_MISSING',
  'DPOP_KEY_MISMATCH',
  'DPOP_NOT_CONFIGURED',
]

const endOf = (error: unknown) =>
  error instanceof CredentialsManagerError && ENDED.includes(error.type) ? error.type : undefined

/**
 * Android may end the app while the reader signs in, in the browser: the SDK then keeps the result. The provider takes
 * it only once it has looked for an earlier reader, whom it would otherwise put in its place.
 */
function ResumedSignIn() {
  const { isLoading, resumeSession } = useAuth0()
  useEffect(() => {
    if (!isLoading) resumeSession().catch(() => {})
  }, [isLoading, resumeSession])
  return null
}

export const IdentityProvider = ({ children, ...tenant }: PropsWithChildren<IdentityTenant>) =>
  createElement(Auth0Provider, { ...tenant, ...TOKEN_KIND }, createElement(ResumedSignIn), children)

/**
 * Changes with the reader only. The provider's own value also changes with each failure, such as the question for
 * credentials that are not there: an effect that asks would run again without end.
 */
export function useIdentity(): Identity {
  const {
    user,
    authorize,
    authorizeWithExchangeNativeSocial,
    clearSession,
    clearCredentials,
    getCredentials: requireCredentials,
  } = useAuth0()
  return useMemo(
    () => ({
      user,
      authorize,
      authorizeWithExchangeNativeSocial,
      clearSession,
      clearCredentials,
      async getCredentials() {
        try {
          return await requireCredentials()
        } catch (error) {
          const end = endOf(error)
          if (!end) throw error
          if (end !== 'NO_CREDENTIALS') sessionEnd.announce()
          return null
        }
      },
    }),
    [user, authorize, authorizeWithExchangeNativeSocial, clearSession, clearCredentials, requireCredentials],
  )
}

/** Credentials that stay valid for at least `minSeconds`, renewed when needed. Fails while signed out. */
export async function getStoredCredentials(tenant: IdentityTenant, minSeconds: number): Promise<Credentials> {
  try {
    const { credentialsManager } = new Auth0({ ...tenant, ...TOKEN_KIND })
    return await credentialsManager.getCredentials(undefined, minSeconds)
  } catch (error) {
    if (endOf(error)) sessionEnd.announce()
    throw error
  }
}
