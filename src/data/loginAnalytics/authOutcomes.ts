export const AuthSuccessOutcome = {
  newAccount: 'new_account',
  existingAccount: 'existing_account',
  accountLinked: 'account_linked',
} as const

/** Besides these, a short text from the error. */
export const AuthFailureOutcome = {
  emptyAccessToken: 'empty_access_token',
  deletedAppleAccountEmailFailure: 'deleted_apple_account_email_failure',
  missingAuthorizationCode: 'missing_authorization_code',
  unknown: 'unknown',
} as const

/** What an Apple sign-in itself tells of the account. */
export type AppleHint = {
  /** This reader has signed in on this device before. */
  hadMatchingStoredProfile?: boolean
  /** Apple tells the address at the very first sign-in only. */
  appleReturnedEmail?: boolean
  accountLinked?: boolean
}

const LONGEST_OUTCOME = 100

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
    .slice(0, LONGEST_OUTCOME)

/** The first of the fields that holds a text. */
function readAuthErrorStringField(error: unknown, ...names: ('code' | 'error')[]): string | undefined {
  if (typeof error !== 'object' || error === null) return undefined
  const fields = error as Record<string, unknown>
  return names
    .map((name) => fields[name])
    .find((value): value is string => typeof value === 'string' && value !== '')
}

/** The identity provider's own words, which an error may carry as JSON within its message. */
function readServedReason(message: string): string | undefined {
  const [block] = /\{.*\}/s.exec(message) ?? []
  try {
    return block && readAuthErrorStringField(JSON.parse(block), 'error', 'code')
  } catch {
    return undefined
  }
}

/** Why a sign-in failed, in a few words. */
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
