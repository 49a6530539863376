/** What the phone's own sign-in gives. E-mail and names come at the very first time only. */
export type AppleCredential = {
  user: string
  email?: string | null
  fullName?: { givenName?: string | null; familyName?: string | null } | null
  authorizationCode?: string | null
}

/** Asks the reader in a dialog of the system, for name and address too; fails when it is closed. */
export type RequestAppleSignIn = () => Promise<AppleCredential>
