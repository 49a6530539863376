/** Domain of the app's account at the identity provider (its "tenant"), and the app's id there. */
export type IdentityTenant = { domain: string; clientId: string }

export type Credentials = { idToken: string; accessToken: string }

export type IdentityUser = { sub?: string; email?: string }

export type AuthorizeParameters = {
  scope: string
  audience: string
  additionalParameters: Record<string, string>
}

export type NativeSocialParameters = {
  /** Result of the native sign-in, such as an authorization code. */
  subjectToken: string
  subjectTokenType: string
  /** JSON string with the reader's name, if the name is known. */
  userProfile?: string
  audience: string
  scope: string
}

/** Scheme of the URL that leads from the browser back to the app. */
export type BrowserOptions = { customScheme: 'https' }

export type Identity = {
  /**
   * Reader whose credentials this device stores. Null while signed out, undefined until the credentials have been read.
   */
  user: IdentityUser | null | undefined
  /** Opens the identity provider's sign-in page. After the sign-in, stores the credentials and sets `user`. */
  authorize(parameters: AuthorizeParameters, options: BrowserOptions): Promise<Credentials>
  /** Exchanges the result of a native sign-in for credentials, and stores them. */
  authorizeWithExchangeNativeSocial(parameters: NativeSocialParameters): Promise<Credentials>
  /** Ends the session in the browser. Rejects when the reader closes the browser. */
  clearSession(parameters: Record<string, never>, options: BrowserOptions): Promise<void>
  clearCredentials(): Promise<void>
  /** Returns the stored credentials. Null when there are none, or when the provider refuses to renew them. */
  getCredentials(): Promise<Credentials | null>
}
