export const AuthSuccessOutcome = {
  newAccount: 'new_account',
  existingAccount: 'existing_account',
  accountLinked: 'account_linked',
} as const

/** Known reasons for a failed sign-in. For other failures, events contain a short message from the error. */
export const AuthFailureOutcome = {
  emptyAccessToken: 'empty_access_token',
  deletedAppleAccountEmailFailure: 'deleted_apple_account_email_failure',
  missingAuthorizationCode: 'missing_authorization_code',
  unknown: 'unknown',
} as const

/** Details of an Apple sign-in that show whether the account is new. */
export type AppleHint = {
  /** Whether the same reader has signed in on this device before. */
  hadMatchingStoredProfile?: boolean
  /** Apple returns the e-mail address only at the reader's first sign-in. */
  appleReturnedEmail?: boolean
  accountLinked?: boolean
}

const MAX_OUTCOME_LENGTH = 100

export const getAuthSuccessOutcomeFromLoginsCount = (count: number | undefined): string =>
  count !== undefined && count <= 1 ? AuthSuccessOutcome.newAccount : AuthSuccessOutcome.existingAccount

export function resolveAppleAuthSuccessOutcome(hint: AppleHint): string {
  if (hint.accountLinked) return AuthSuccessOutcome.accountLinked
  return hint.appleReturnedEmail && !hint.hadMatchingStoredProfile
    ? AuthSuccessOutcome.newAccount
    : AuthSuccessOutcome.existingAccount
}

const sanitizeAuthFailureParam = (text: string) =>
  text
    .replace(/[\r\n\t]+/g, ' ')
    .replace(/\s{2,}/g, ' ')
    .trim()
    .slice(0, MAX_OUTCOME_LENGTH)

/** Returns the first of the named fields that contains a non-empty string. */
function readAuthErrorStringField(error: unknown, ...names: ('code' | 'error')[]): string | undefined {
  if (typeof error !== 'object' || error === null) return undefined
  const fields = error as Record<string, unknown>
  return names
    .map((name) => fields[name])
    .find((value): value is string => typeof value === 'string' && value !== '')
}

/** Reads the identity provider's error code, which the message may contain as JSON. */
function readServedReason(message: string): string | undefined {
  const [block] = /\{.*\}/s.exec(message) ?? []
  try {
    return block && readAuthErrorStringField(JSON.parse(block), 'error', 'code')
  } catch {
    return undefined
  }
}

/** Returns a short reason for a failed sign-in: the error's code if it has one, or else its message. */
export function resolveAppleAuthFailureOutcome(error: unknown): string {
  const reason = readAuthErrorStringField(error, 'code', 'error')
  if (reason) return sanitizeAuthFailureParam(reason)
  if (!(error instanceof Error)) return AuthFailureOutcome.unknown

  const { message } = error
  const served = readServedReason(message)
  if (served) return sanitizeAuthFailureParam(served)
  if (message.includes('empty access token')) return AuthFailureOutcome.emptyAccessToken
  if (message.includes('Missing authorization code')) return AuthFailureOutcome.missingAuthorizationCode
  return sanitizeAuthFailureParam(message) || AuthFailureOutcome.unknown
}
