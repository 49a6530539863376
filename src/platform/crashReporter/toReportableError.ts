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
