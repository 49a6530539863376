import { fetchBaseQuery, type FetchBaseQueryError } from '@reduxjs/toolkit/query/react'
import { REQUEST_LIMIT_MS } from './http'
import { retryMoments } from './connection/retryMoments'

/** Whether the service responded. A successful response that can't be parsed is incomplete, so it does not count. */
const isAnswered = (error?: FetchBaseQueryError) =>
  error?.status === 'PARSING_ERROR' ? error.originalStatus >= 400 : typeof error?.status !== 'string'

/** Creates a base query that reports to `retryMoments` whether each request got a response. */
export function serviceQuery(
  options: Parameters<typeof fetchBaseQuery>[0],
): ReturnType<typeof fetchBaseQuery> {
  const send = fetchBaseQuery({ timeout: REQUEST_LIMIT_MS, ...options })
  return async (args, api, extraOptions) => {
    const outcome = await send(args, api, extraOptions)
    retryMoments.noteRequest(isAnswered(outcome.error), typeof args === 'string' ? args : args.url)
    return outcome
  }
}
