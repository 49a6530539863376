/*
 * Shares the identity through React context. Without a provider, the user is null and each
 * operation rejects instead of throwing synchronously, because the default is async.
 */
import { createContext, useContext } from 'react'
import type { Identity } from './types'

const missingProvider = async () => {
  throw new Error('There is no IdentityProvider')
}

export const IdentityContext = createContext<Identity>({
  user: null,
  authorize: missingProvider,
  authorizeWithExchangeNativeSocial: missingProvider,
  clearSession: missingProvider,
  clearCredentials: missingProvider,
  getCredentials: missingProvider,
})

export const useIdentity = () => useContext(IdentityContext)
