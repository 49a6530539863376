import { selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { readIdToken } from '@/lib/idToken'
import type { Identity } from '@/platform/identity'
import { NetworkImpl } from '../network'
import { deleteAppleFromSecureStore } from './appleSignInProfile'
import { BROWSER_OPTIONS } from './constants'
import { forgetReader, type SignOut } from './logoutWithAuth0'

type LocalRemoval = SignOut & {
  user: Identity['user']
  onAccountDeleted?(): Promise<void>
}

/** What is left to do on this device once the account is gone, whatever the identity provider says. */
export async function finalizeLocalAccountRemoval({ user, onAccountDeleted, ...signOut }: LocalRemoval) {
  await forgetReader(signOut)
  await deleteAppleFromSecureStore(user).catch(() => {})
  await onAccountDeleted?.()
  // At last: Android may end the app while this page is open.
  if (!signOut.isAutoDelete) await signOut.clearSession({}, BROWSER_OPTIONS).catch(() => {})
}

/**
 * Deletes the reader's account, then signs out. Rejects when the account could not be deleted: the reader stays
 * signed in. With `isAutoDelete` the reader is signed out all the same.
 */
export async function deleteAuth0Account({
  getCredentials,
  ...removal
}: LocalRemoval & Pick<Identity, 'getCredentials'>): Promise<void> {
  const credentials = await getCredentials()
  if (!credentials) throw new Error('Nobody is signed in')
  try {
    await new NetworkImpl().deleteUserAccount(
      removal.user?.sub ?? '',
      selectSiteSlug() ?? '',
      selectBaseSiteUrl(),
      credentials.accessToken,
    )
  } catch (error) {
    if (!removal.isAutoDelete) throw error
  }
  // By a late answer the reader may have signed out, and somebody else may be signing in.
  const latest = await getCredentials().catch(() => credentials)
  if (readIdToken(latest?.idToken)?.sub !== removal.user?.sub) return
  await finalizeLocalAccountRemoval(removal)
}
