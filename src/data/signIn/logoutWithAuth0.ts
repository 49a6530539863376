import type { UnknownAction } from '@reduxjs/toolkit'
import { inTime } from '@/lib/inTime'
import { SpotIMAPI } from '@/platform/comments'
import type { Identity } from '@/platform/identity'
import { updateUID } from '../ppid'
import { BROWSER_OPTIONS } from './constants'

const ignoreFailure = () => {}

/** So long the comment service may take: the reader waits. */
const LONGEST_LOGOUT_MS = 5000

export type SignOut = Pick<Identity, 'clearSession' | 'clearCredentials'> & {
  dispatch(action: UnknownAction): unknown
  /** Makes the action that empties the cache of the profile service. */
  resetProfileCache(): UnknownAction
  /** The account is gone already: no page of the identity provider is asked. */
  isAutoDelete?: boolean
}

/** Signs the reader out of the comments, and empties the account's cache. */
async function closeAccount({
  dispatch,
  resetProfileCache,
}: Pick<SignOut, 'dispatch' | 'resetProfileCache'>) {
  await inTime(SpotIMAPI.logout(), LONGEST_LOGOUT_MS).catch(ignoreFailure)
  dispatch(resetProfileCache())
}

/** Lets go of everything on this device that belongs to the reader who was signed in. */
export async function forgetReader({ clearCredentials, ...account }: Omit<SignOut, 'clearSession'>) {
  await clearCredentials().catch(ignoreFailure)
  await closeAccount(account)
  void updateUID('')
}

/** Rejects when the identity provider does not sign the reader out; then credentials and ad identity stay. */
export async function logoutWithAuth0(signOut: SignOut): Promise<void> {
  try {
    if (!signOut.isAutoDelete) await signOut.clearSession({}, BROWSER_OPTIONS)
  } catch (error) {
    await closeAccount(signOut)
    throw error
  }
  await forgetReader(signOut)
}
