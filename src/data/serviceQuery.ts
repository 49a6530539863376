import { fetchBaseQuery, type FetchBaseQueryError } from '@reduxjs/toolkit/query/react'
import { REQUEST_TIMEOUT_MS } from './http'
import { retryEvents } from './connection/retryEvents'

/** Whether the service responded. Invalid JSON with a success status doesn't count: the connection was lost midway. */
const hasResponse = (error?: FetchBaseQueryError) =>
  error?.status === 'PARSING_ERROR' ? error.originalStatus >= 400 : typeof error?.status !== 'string'

/** Creates a base query that reports to `retryEvents` whether each request got a response. */
export function serviceQuery(
  options: Parameters<typeof fetchBaseQuery>[0],
): ReturnType<typeof fetchBaseQuery> {
  const send = fetchBaseQuery({ timeout: REQUEST_TIMEOUT_MS, ...options })
  return async (args, api, extraOptions) => {
    const outcome = await send(args, api, extraOptions)
    retryEvents.trackRequest(hasResponse(outcome.error), typeof args === 'string' ? args : args.url)
    return outcome
  }
}
