import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { hasAnswer } from '../http'
import { WatchFetchErrors, type WatchFetchError } from './types'

/** Reports a load that has failed, and tells whether the service is to blame. */
export function handleWatchFetchError(error: unknown): WatchFetchError {
  reportError(error, ERRORS.WATCH_FETCH)
  return hasAnswer(error) ? WatchFetchErrors.SYSTEM : WatchFetchErrors.NETWORK
}
