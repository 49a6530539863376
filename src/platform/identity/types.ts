/** The identity provider's tenant and this app's id there. */
export type IdentityTenant = { domain: string; clientId: string }

export type Credentials = { idToken: string; accessToken: string }

export type IdentityUser = { sub?: string; email?: string }

export type AuthorizeParameters = {
  scope: string
  audience: string
  additionalParameters: Record<string, string>
}

export type NativeSocialParameters = {
  /** What the phone's own sign-in gave, such as an authorization code. */
  subjectToken: string
  subjectTokenType: string
  /** JSON text with the reader's name, when it is known. */
  userProfile?: string
  audience: string
  scope: string
}

/** How the browser returns to the app. */
export type BrowserOptions = { customScheme: 'https' }

export type Identity = {
  /** Whose credentials this device holds; null while signed out, undefined before that is known. */
  user: IdentityUser | null | undefined
  /** Opens the tenant's sign-in page; then the credentials are stored and `user` is set. */
  authorize(parameters: AuthorizeParameters, options: BrowserOptions): Promise<Credentials>
  /** Exchanges a sign-in made on the phone itself for credentials, and stores them. */
  authorizeWithExchangeNativeSocial(parameters: NativeSocialParameters): Promise<Credentials>
  /** Ends the sign-in in the browser; fails when the reader closes it. */
  clearSession(parameters: Record<string, never>, options: BrowserOptions): Promise<void>
  clearCredentials(): Promise<void>
  /** The stored credentials; null when there are none, or the provider refuses to renew them. */
  getCredentials(): Promise<Credentials | null>
}
