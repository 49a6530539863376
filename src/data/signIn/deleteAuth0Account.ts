import { selectBaseSiteUrl, selectSiteSlug } from '@/config'
import { readIdToken } from '@/lib/idToken'
import type { Identity } from '@/platform/identity'
import { NetworkImpl } from '../network'
import { deleteAppleFromSecureStore } from './appleSignInProfile'
import { BROWSER_OPTIONS } from './constants'
import { clearReaderData, onSignOut, type SignOut } from './logoutWithAuth0'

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

type Deletion = LocalRemoval & Pick<Identity, 'getCredentials'>

/** Resolves to false if the reader has signed out in another browser tab during the request. */
async function requestDeletion({ user, getCredentials, isAutoDelete }: Deletion): Promise<boolean> {
  const credentials = await getCredentials()
  if (!credentials) throw new Error('Nobody is signed in')
  const [siteSlug, baseUrl] = [selectSiteSlug() ?? '', selectBaseSiteUrl()]
  const { accessToken } = credentials
  const request = new NetworkImpl().deleteUserAccount(user?.sub ?? '', siteSlug, baseUrl, accessToken)
  await request.catch(() => {})
  const latest = await getCredentials().catch(() => credentials)
  if (readIdToken(latest?.idToken)?.sub !== user?.sub) return false
  if (!isAutoDelete) await request
  return true
}

/**
 * Deletes the reader's account, then signs the reader out. If the deletion fails, rejects and leaves the reader signed
 * in. With `isAutoDelete`, the reader is signed out even then. If the reader signs out during the request, its outcome is
 * ignored: another reader may be signed in, or the same reader with a new account.
 */
export async function deleteAuth0Account(deletion: Deletion): Promise<void> {
  let hasSignedOut = false
  const stopListening = onSignOut(() => {
    hasSignedOut = true
  })
  const request = requestDeletion(deletion)
  await request.catch(() => {})
  stopListening()
  if (!hasSignedOut && (await request)) await finalizeLocalAccountRemoval(deletion)
}
