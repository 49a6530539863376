/** The phone's own sign-in with Google. Nothing of the app uses what comes of it yet. */
export type GoogleSignIn = { signIn(): void }
