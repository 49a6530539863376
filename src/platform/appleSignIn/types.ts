/** Result of the native sign-in. E-mail address and names are only included at the very first sign-in. */
export type AppleCredential = {
  user: string
  email?: string | null
  fullName?: { givenName?: string | null; familyName?: string | null } | null
  authorizationCode?: string | null
}

/** Shows the system's dialog, which also asks for name and e-mail address. Rejects when the reader closes it. */
export type RequestAppleSignIn = () => Promise<AppleCredential>
