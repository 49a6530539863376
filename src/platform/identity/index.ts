import { useMemo } from 'react'
import Auth0, { Auth0Provider, CredentialsManagerError, useAuth0 } from 'react-native-auth0'
import type { Credentials, Identity, IdentityTenant } from './types'

export type * from './types'

export const IdentityProvider = Auth0Provider

export function useIdentity(): Identity {
  const auth0 = useAuth0()
  return useMemo(
    () => ({
      user: auth0.user,
      authorize: auth0.authorize,
      authorizeWithExchangeNativeSocial: auth0.authorizeWithExchangeNativeSocial,
      clearSession: auth0.clearSession,
      clearCredentials: auth0.clearCredentials,
      async getCredentials() {
        try {
          return await auth0.getCredentials()
        } catch (error) {
          if (error instanceof CredentialsManagerError && error.type === 'NO_CREDENTIALS') return null
          throw error
        }
      },
    }),
    [auth0],
  )
}

/** Credentials that stay valid for at least `minSeconds`, renewed when needed. Fails while signed out. */
export const getStoredCredentials = (tenant: IdentityTenant, minSeconds: number): Promise<Credentials> =>
  new Auth0(tenant).credentialsManager.getCredentials(undefined, minSeconds)
