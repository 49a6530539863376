import { selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { readIdToken } from '@/lib/idToken'
import type { Identity } from '@/platform/identity'
import { NetworkImpl } from '../network'
import { deleteAppleFromSecureStore } from './appleSignInProfile'
import { BROWSER_OPTIONS } from './constants'
import { clearReaderData, type SignOut } from './logoutWithAuth0'

type LocalRemoval = SignOut & {
  user: Identity['user']
  onAccountDeleted?(): Promise<void>
}

/** Removes the reader's data from this device after the account was deleted, even if the sign-out page fails. */
export async function finalizeLocalAccountRemoval({ user, onAccountDeleted, ...signOut }: LocalRemoval) {
  await clearReaderData(signOut)
  await deleteAppleFromSecureStore(user).catch(() => {})
  await onAccountDeleted?.()
  // This comes last, because Android may close the app while the identity provider's page is open.
  if (!signOut.isAutoDelete) await signOut.clearSession({}, BROWSER_OPTIONS).catch(() => {})
}

/**
 * Deletes the reader's account, then signs the reader out. If the deletion fails, rejects and leaves the reader signed
 * in. With `isAutoDelete`, the reader is signed out even then. Does nothing more if the reader has signed out during the
 * request.
 */
export async function deleteAuth0Account({
  getCredentials,
  ...removal
}: LocalRemoval & Pick<Identity, 'getCredentials'>): Promise<void> {
  const credentials = await getCredentials()
  if (!credentials) throw new Error('Nobody is signed in')
  const request = new NetworkImpl().deleteUserAccount(
    removal.user?.sub ?? '',
    selectSiteSlug() ?? '',
    selectBaseSiteUrl(),
    credentials.accessToken,
  )
  await request.catch(() => {})
  // If the reader has signed out during the request, another reader may already be signing in.
  const latest = await getCredentials().catch(() => credentials)
  if (readIdToken(latest?.idToken)?.sub !== removal.user?.sub) return
  if (!removal.isAutoDelete) await request
  await finalizeLocalAccountRemoval(removal)
}
