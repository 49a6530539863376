import { useMemo } from 'react'
import Auth0, { Auth0Provider, CredentialsManagerError, useAuth0 } from 'react-native-auth0'
import type { Credentials, Identity, IdentityTenant } from './types'

export type * from './types'

export const IdentityProvider = Auth0Provider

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
          if (error instanceof CredentialsManagerError && error.type === 'NO_CREDENTIALS') return null
          throw error
        }
      },
    }),
    [user, authorize, authorizeWithExchangeNativeSocial, clearSession, clearCredentials, requireCredentials],
  )
}

/** Credentials that stay valid for at least `minSeconds`, renewed when needed. Fails while signed out. */
export const getStoredCredentials = (tenant: IdentityTenant, minSeconds: number): Promise<Credentials> =>
  new Auth0(tenant).credentialsManager.getCredentials(undefined, minSeconds)
