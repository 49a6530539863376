import type { UserAccount } from '../profile/types'

export const NAMESPACE = '@USER'

/** Where the sign-in page returns to, on the station's site. */
export const AUTH_RETURN_PATH = '/mobile-auth-return'

export type UserRegistrationState = {
  /** The account that a screen loaded last; an empty record until then. */
  user: Partial<UserAccount>
  /** While it lasts, the reader counts as signed out. */
  appleLoginFlowInProgress: boolean
  /** Where the sign-in was started, for the analytics events. */
  loginActionSource: string | null
}

export const DEFAULT_STATE: UserRegistrationState = {
  user: {},
  appleLoginFlowInProgress: false,
  loginActionSource: null,
}
