import { ERRORS } from '@/lib/errors'
import { reportError } from '@/platform/crashReporter'
import { hasResponse } from '../http'
import { WatchFetchErrors, type WatchFetchError } from './types'

/** Reports a failed load. Returns whether the service (`SYSTEM`) or the network caused it. */
export function handleWatchFetchError(error: unknown): WatchFetchError {
  reportError(error, ERRORS.WATCH_FETCH)
  return hasResponse(error) ? WatchFetchErrors.SYSTEM : WatchFetchErrors.NETWORK
}
