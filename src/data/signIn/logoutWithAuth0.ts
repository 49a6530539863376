import type { UnknownAction } from '@reduxjs/toolkit'
import { createEvent } from '@/lib/createEvent'
import { SpotIMAPI } from '@/platform/comments'
import type { Identity } from '@/platform/identity'
import { updateUID } from '../ppid'
import { BROWSER_OPTIONS } from './constants'

const ignoreFailure = () => {}

const signedOut = createEvent()

/** Calls the listener whenever the reader signs out or is signed out, even after a deletion of the account. */
export const onSignOut = signedOut.listen

export type SignOut = Pick<Identity, 'clearSession' | 'clearCredentials'> & {
  dispatch(action: UnknownAction): unknown
  /** Creates the action that clears the cache of the profile service. */
  resetProfileCache(): UnknownAction
  /** Whether the account is already deleted. If so, the identity provider's page is not opened. */
  isAutoDelete?: boolean
}

/**
 * Signs the reader out of the comments and clears the cached account. Does not wait for the comment service, because
 * another reader may have signed in before it responds.
 */
function clearAccount({ dispatch, resetProfileCache }: Pick<SignOut, 'dispatch' | 'resetProfileCache'>) {
  SpotIMAPI.logout().catch(ignoreFailure)
  dispatch(resetProfileCache())
}

/** Removes everything from this device that belongs to the reader who was signed in. */
export async function clearReaderData({ clearCredentials, ...account }: Omit<SignOut, 'clearSession'>) {
  signedOut.emit()
  await clearCredentials().catch(ignoreFailure)
  void updateUID('')
  clearAccount(account)
}

/** Rejects if the identity provider fails to sign the reader out. Credentials and ad identity are then kept. */
export async function logoutWithAuth0(signOut: SignOut): Promise<void> {
  try {
    if (!signOut.isAutoDelete) await signOut.clearSession({}, BROWSER_OPTIONS)
  } catch (error) {
    clearAccount(signOut)
    throw error
  }
  await clearReaderData(signOut)
}
