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

async function requestDeletion({ user, getCredentials }: Deletion) {
  const credentials = await getCredentials()
  if (!credentials) throw new Error('Nobody is signed in')
  const [siteSlug, baseUrl] = [selectSiteSlug() ?? '', selectBaseSiteUrl()]
  await new NetworkImpl().deleteUserAccount(user?.sub ?? '', siteSlug, baseUrl, credentials.accessToken)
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
  // The reader may also have signed out in another browser tab.
  const { sub } = deletion.user ?? {}
  const latestSub = await deletion.getCredentials().then(
    (credentials) => readIdToken(credentials?.idToken)?.sub,
    () => sub,
  )
  stopListening()
  if (hasSignedOut || latestSub !== sub) return
  if (!deletion.isAutoDelete) await request
  await finalizeLocalAccountRemoval(deletion)
}
