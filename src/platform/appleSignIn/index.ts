import type { RequestAppleSignIn } from './types'

export type { AppleCredential } from './types'

/** These phones do not have it, and no screen offers it here. */
export const requestAppleSignIn: RequestAppleSignIn = async () => {
  throw new Error('This phone has no Sign in with Apple')
}
