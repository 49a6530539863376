import { toError } from '@/lib/errors'

/**
 * What is reported of anything that was caught. Of a failed query only its kind and status: its record also holds the
 * body of the answer, which may be about the reader.
 */
export function toReportableError(caught: unknown): Error {
  if (caught instanceof Error || typeof caught !== 'object' || caught === null || !('status' in caught))
    return toError(caught)
  const { status, originalStatus } = caught as { status: unknown; originalStatus?: number }
  return new Error(`Request failed: ${originalStatus ? `${status}, status ${originalStatus}` : status}`)
}

/** Ids of accounts, such as "auth0|1": the addresses of some requests hold them, and messages hold addresses. */
const ACCOUNT_IDS = /[\w-]+(?:\||%7C)[^\s/?#&"']+/gi

/** A text for a report, without the account that it may name. */
export const withoutAccount = (text: string) => text.replace(ACCOUNT_IDS, '(account)')
