import { hosts } from '@stations/hosts'

export const AUTH0_SCOPE = 'openid profile email offline_access'
export const AUTH0_SSO = 'true'
export const AUTH0_REGISTRATION_ATTRIBUTION = 'NEWS_APP'
export const AUTH0_AUDIENCE = hosts.profileAudience
export const APPLE_SUBJECT_TOKEN_TYPE = 'http://auth0.com/oauth/token-type/apple-authz-code'
export const APPLE_SIGN_IN_PROFILE_SECURE_STORE_KEY = 'apple_sign_in_profile'

/** The sign-in page returns to the app through an https URL, not through a URL with the app's own scheme. */
export const BROWSER_OPTIONS = { customScheme: 'https' } as const
