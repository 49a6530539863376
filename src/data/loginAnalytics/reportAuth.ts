import { fetchUserDataDirect } from '../profile'
import {
  AuthSuccessOutcome,
  getAuthSuccessOutcomeFromLoginsCount,
  resolveAppleAuthFailureOutcome,
  resolveAppleAuthSuccessOutcome,
  type AppleHint,
} from './authOutcomes'
import { sendAuthFailureAnalytics, sendAuthSuccessAnalytics, type Auth } from './loginEvents'

type AuthSuccess = Auth & {
  /** Of the content service: tells in which environment the account is. */
  baseUrl: string
  /** Found out when absent. */
  outcome?: string
  appleHint?: AppleHint
}

async function findOutcome({ baseUrl, appleHint }: AuthSuccess): Promise<string> {
  if (appleHint?.accountLinked) return AuthSuccessOutcome.accountLinked
  try {
    const { logins_count } = await fetchUserDataDirect(baseUrl)
    return getAuthSuccessOutcomeFromLoginsCount(logins_count)
  } catch {
    return appleHint ? resolveAppleAuthSuccessOutcome(appleHint) : AuthSuccessOutcome.existingAccount
  }
}

/** Reports a sign-in, and whether it has made an account. It never fails. */
export async function reportAuthSuccess(success: AuthSuccess): Promise<void> {
  sendAuthSuccessAnalytics({ ...success, outcome: success.outcome ?? (await findOutcome(success)) })
}

export const reportAuthFailure = ({
  outcome,
  error,
  ...auth
}: Auth & { outcome?: string; error?: unknown }): void =>
  sendAuthFailureAnalytics({ ...auth, outcome: outcome ?? resolveAppleAuthFailureOutcome(error) })
