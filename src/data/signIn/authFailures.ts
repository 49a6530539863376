const CODES = ['err_request_canceled', 'user_cancelled', 'access_denied']
const ERRORS = ['a0.session.user_cancelled', 'access_denied']
const PHRASES = [
  'user_cancel',
  'user canceled',
  'user cancelled',
  'a0.session.user_cancelled',
  'access_denied',
  'cancelled the auth',
  'cancelled the authentication',
  'cancelled the web session',
  'authentication cancelled',
  'user closed the browser',
]

const isCancellationCode = (code: string) => CODES.includes(code.toLowerCase())

/**
 * Converts a failure to a message that includes the failure's code. Callers throw a new error with this message, and
 * `isAuthLoginUserCancellation` looks for the code in the message.
 */
export function serializeAuth0Failure(error: unknown): string {
  if (error instanceof Error) {
    const { code } = error as Error & { code?: unknown }
    return typeof code === 'string' && code ? `${error.message} ${code}` : error.message
  }
  if (typeof error !== 'object' || error === null) return String(error)
  try {
    return JSON.stringify(error)
  } catch {
    return String(error)
  }
}

/** Joins the messages and codes of a failure to one lower-case string, which is searched for `PHRASES`. */
export function authLoginCancellationHaystack(error: unknown): string {
  const texts: unknown[] = [serializeAuth0Failure(error)]
  if (typeof error === 'object' && error !== null) {
    const fields = error as Record<string, unknown>
    for (const name of ['message', 'error_description', 'localizedDescription', 'error', 'code'])
      texts.push(fields[name])
  }
  return texts
    .filter((text) => typeof text === 'string')
    .join(' ')
    .toLowerCase()
}

export function isAuthLoginUserCancellation(error: unknown): boolean {
  if (error == null) return false
  const { code, error: kind } = error as { code?: unknown; error?: unknown }
  if (typeof code === 'string' && isCancellationCode(code)) return true
  if (typeof kind === 'string' && ERRORS.includes(kind)) return true
  const haystack = authLoginCancellationHaystack(error)
  return PHRASES.some((phrase) => haystack.includes(phrase))
}
