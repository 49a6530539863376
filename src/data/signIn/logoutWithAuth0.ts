import type { UnknownAction } from '@reduxjs/toolkit'
import { SpotIMAPI } from '@/platform/comments'
import type { Identity } from '@/platform/identity'
import { updateUID } from '../ppid'
import { BROWSER_OPTIONS } from './constants'

const ignoreFailure = () => {}

export type SignOut = Pick<Identity, 'clearSession' | 'clearCredentials'> & {
  dispatch(action: UnknownAction): unknown
  /** Makes the action that empties the cache of the profile service. */
  resetProfileCache(): UnknownAction
  /** The account is gone already: no page of the identity provider is asked. */
  isAutoDelete?: boolean
}

/**
 * Signs the reader out of the comments, and empties the account's cache. Nothing waits for the comment service: by the
 * time that it answers, somebody else may be signed in.
 */
function closeAccount({ dispatch, resetProfileCache }: Pick<SignOut, 'dispatch' | 'resetProfileCache'>) {
  SpotIMAPI.logout().catch(ignoreFailure)
  dispatch(resetProfileCache())
}

/** Lets go of everything on this device that belongs to the reader who was signed in. */
export async function forgetReader({ clearCredentials, ...account }: Omit<SignOut, 'clearSession'>) {
  await clearCredentials().catch(ignoreFailure)
  void updateUID('')
  closeAccount(account)
}

/** Rejects when the identity provider does not sign the reader out; then credentials and ad identity stay. */
export async function logoutWithAuth0(signOut: SignOut): Promise<void> {
  try {
    if (!signOut.isAutoDelete) await signOut.clearSession({}, BROWSER_OPTIONS)
  } catch (error) {
    closeAccount(signOut)
    throw error
  }
  await forgetReader(signOut)
}
