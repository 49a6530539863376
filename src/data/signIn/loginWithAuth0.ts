import { selectBaseSiteUrl, selectPropertyConfigId } from '@/config'
import type { Identity } from '@/platform/identity'
import { updateUID } from '../ppid'
import { AUTH_RETURN_PATH } from '../user/constants'
import { serializeAuth0Failure } from './authFailures'
import {
  AUTH0_AUDIENCE,
  AUTH0_REGISTRATION_ATTRIBUTION,
  AUTH0_SCOPE,
  AUTH0_SSO,
  BROWSER_OPTIONS,
} from './constants'

type Login = {
  authorize: Identity['authorize']
  /** E-mail address for the reader's ad identity, if it is known before the sign-in. */
  userEmail?: string
  /** Defaults to the URL of the station's site. */
  returnTo?: string
}

/** URL to which the sign-in page redirects at the end. The app recognizes this URL, and opens no screen for it. */
export const getAuthReturnUrl = () => (selectBaseSiteUrl() ?? '').replace(/\/$/, '') + AUTH_RETURN_PATH

/** Opens the sign-in page. Afterwards, the identity provider's client holds the reader's credentials. */
export async function loginWithAuth0({ authorize, userEmail, returnTo }: Login): Promise<void> {
  const parameters = {
    scope: AUTH0_SCOPE,
    audience: AUTH0_AUDIENCE,
    additionalParameters: {
      auth0SSO: AUTH0_SSO,
      registration_attribution: AUTH0_REGISTRATION_ATTRIBUTION,
      'ext-callLetters': selectPropertyConfigId() ?? '',
      returnTo: returnTo ?? selectBaseSiteUrl() ?? '',
    },
  }
  try {
    await authorize(parameters, BROWSER_OPTIONS)
  } catch (error) {
    throw new Error(`Auth0 authorize call failed: ${serializeAuth0Failure(error)}`, { cause: error })
  }
  if (userEmail) void updateUID(userEmail)
}
