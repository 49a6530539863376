import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { NetworkError } from '../http'
import { WatchFetchErrors, type WatchFetchError } from './types'

/** Reports a load that has failed, and tells whether the service is to blame. */
export function handleWatchFetchError(error: unknown): WatchFetchError {
  reportError(error, ERRORS.WATCH_FETCH)
  const hasAnswer = error instanceof NetworkError && error.response !== undefined
  return hasAnswer ? WatchFetchErrors.SYSTEM : WatchFetchErrors.NETWORK
}
