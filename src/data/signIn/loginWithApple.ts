import type { AppleCredential } from '@/platform/appleSignIn'
import type { Credentials, Identity } from '@/platform/identity'
import { persistFirstTimeAppleProfile, type AppleSignInProfile } from './appleSignInProfile'
import { serializeAuth0Failure } from './authFailures'
import { APPLE_SUBJECT_TOKEN_TYPE, AUTH0_AUDIENCE, AUTH0_SCOPE } from './constants'

type AppleLogin = {
  authorizeWithExchangeNativeSocial: Identity['authorizeWithExchangeNativeSocial']
  appleCredential: AppleCredential
  storedProfile?: AppleSignInProfile | null
}

/**
 * Returns the reader's name as JSON for the identity provider. Apple sends the name only at the first sign-in, so later
 * sign-ins use the stored profile.
 */
function userProfileOf({ user, fullName }: AppleCredential, stored: AppleLogin['storedProfile']) {
  const isKnownNow = Boolean(fullName?.givenName || fullName?.familyName)
  const names = !isKnownNow && stored?.appleUserId === user ? stored : fullName
  const firstName = names?.givenName ?? null
  const lastName = names?.familyName ?? null
  return firstName || lastName ? JSON.stringify({ name: { firstName, lastName } }) : undefined
}

/** Exchanges the credential of the native Apple sign-in for credentials of the identity provider. */
export async function loginWithApple({
  authorizeWithExchangeNativeSocial,
  appleCredential,
  storedProfile,
}: AppleLogin): Promise<Credentials> {
  const { authorizationCode } = appleCredential
  if (!authorizationCode) throw new Error('Missing authorization code from Apple credential')
  await persistFirstTimeAppleProfile(appleCredential).catch(() => {})
  try {
    return await authorizeWithExchangeNativeSocial({
      subjectToken: authorizationCode,
      subjectTokenType: APPLE_SUBJECT_TOKEN_TYPE,
      userProfile: userProfileOf(appleCredential, storedProfile),
      audience: AUTH0_AUDIENCE,
      scope: AUTH0_SCOPE,
    })
  } catch (error) {
    throw new Error(`Auth0 native social exchange failed: ${serializeAuth0Failure(error)}`, { cause: error })
  }
}
