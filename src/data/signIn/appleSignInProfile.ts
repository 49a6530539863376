/*
 * Keeps one Apple profile as JSON in the secure store, under a single key. A sign-in that includes
 * an e-mail address writes it, later sign-ins can read it, and deletion first reads it to compare
 * the owner.
 */
import type { AppleCredential } from '@/platform/appleSignIn'
import type { Identity } from '@/platform/identity'
import { secureStore } from '@/platform/secureStore'
import { APPLE_SIGN_IN_PROFILE_SECURE_STORE_KEY } from './constants'

export type AppleSignInProfile = {
  email: string
  fullName: string | null
  givenName: string | null
  familyName: string | null
  appleUserId: string
}

/** Stores the e-mail address and names for later sign-ins, because Apple sends them only the first time. */
export async function persistFirstTimeAppleProfile({ user, email, fullName }: AppleCredential) {
  // Later sign-ins come without an address, and must not overwrite the profile saved the first
  // time.
  if (!email) return
  const givenName = fullName?.givenName ?? null
  const familyName = fullName?.familyName ?? null
  // A missing or blank name is dropped: " Ann " and null give the full name "Ann", and two missing
  // names give null.
  const names = [givenName, familyName].map((name) => name?.trim()).filter(Boolean)
  const profile: AppleSignInProfile = {
    email,
    fullName: names.join(' ') || null,
    givenName,
    familyName,
    appleUserId: user,
  }
  await secureStore.set(APPLE_SIGN_IN_PROFILE_SECURE_STORE_KEY, JSON.stringify(profile))
}

export async function getAppleSignInProfileFromSecureStore(): Promise<AppleSignInProfile | null> {
  const text = await secureStore.get(APPLE_SIGN_IN_PROFILE_SECURE_STORE_KEY)
  try {
    // Missing or unparsable text counts as no profile, but a failed read of the store still
    // rejects.
    return text ? JSON.parse(text) : null
  } catch {
    return null
  }
}

/** Deletes the stored profile, unless it belongs to another reader. */
export async function deleteAppleFromSecureStore(user: Identity['user']): Promise<void> {
  const profile = await getAppleSignInProfileFromSecureStore()
  if (profile && profile.email === user?.email)
    await secureStore.remove(APPLE_SIGN_IN_PROFILE_SECURE_STORE_KEY)
}
