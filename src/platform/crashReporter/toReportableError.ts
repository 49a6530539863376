import { toError } from '@/lib/errors'

/**
 * Converts any caught value to an error for a report. For a failed request, the error only holds the kind of failure
 * and the status: the caught object also has the response body, which may contain data about the reader.
 */
export function toReportableError(caught: unknown): Error {
  if (caught instanceof Error || typeof caught !== 'object' || caught === null || !('status' in caught))
    return toError(caught)
  const { status, originalStatus } = caught as { status: unknown; originalStatus?: number }
  return new Error(`Request failed: ${originalStatus ? `${status}, status ${originalStatus}` : status}`)
}

/** Matches account ids such as "auth0|1". Some request URLs contain them, and error messages contain URLs. */
const ACCOUNT_IDS = /[\w-]+(?:\||%7C)[^\s/?#&"']+/gi

/** Replaces account ids in an error message or stack trace. */
export const withoutAccount = (text: string) => text.replace(ACCOUNT_IDS, '(account)')
