/** Android's own sign-in with Google. The app doesn't use the result yet. */
export type GoogleSignIn = { signIn(): void }
