import type { RequestAppleSignIn } from './types'

export type { AppleCredential } from './types'

/** Android has no Sign in with Apple, and no screen offers it there. */
export const requestAppleSignIn: RequestAppleSignIn = async () => {
  throw new Error('This phone has no Sign in with Apple')
}
