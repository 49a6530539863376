import { fetchBaseQuery, type FetchBaseQueryError } from '@reduxjs/toolkit/query/react'
import { REQUEST_LIMIT_MS } from './http'
import { retryMoments } from './connection/retryMoments'

/** A good answer that cannot be read has broken off on its way. */
const isAnswered = (error?: FetchBaseQueryError) =>
  error?.status === 'PARSING_ERROR' ? error.originalStatus >= 400 : typeof error?.status !== 'string'

/** Sends the requests of a query cache, and tells `retryMoments` which had an answer. */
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
