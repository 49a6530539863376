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
  /** Base URL of the content service. The reader's account is loaded from the same environment, such as QA. */
  baseUrl: string
  /** An outcome such as "account_linked". By default, it is derived from the reader's account. */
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

/** Logs a successful sign-in, and whether it has created an account. Never rejects. */
export async function reportAuthSuccess(success: AuthSuccess): Promise<void> {
  sendAuthSuccessAnalytics({ ...success, outcome: success.outcome ?? (await findOutcome(success)) })
}

export const reportAuthFailure = ({
  outcome,
  error,
  ...auth
}: Auth & { outcome?: string; error?: unknown }): void =>
  sendAuthFailureAnalytics({ ...auth, outcome: outcome ?? resolveAppleAuthFailureOutcome(error) })
