import type { UserAccount } from '../profile/types'

export const NAMESPACE = '@USER'

/** Path on the station's site to which the sign-in page returns. */
export const AUTH_RETURN_PATH = '/mobile-auth-return'

export type UserRegistrationState = {
  /** The reader's account as it was last loaded. An empty object if none is loaded. */
  user: Partial<UserAccount>
  /** While this is true, the reader counts as signed out. */
  appleLoginFlowInProgress: boolean
  /** Where the reader has started the sign-in, for analytics events. */
  loginActionSource: string | null
}

export const DEFAULT_STATE: UserRegistrationState = {
  user: {},
  appleLoginFlowInProgress: false,
  loginActionSource: null,
}
