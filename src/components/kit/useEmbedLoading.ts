import { useState } from 'react'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useTimeLimit } from './useTimeLimit'

const LOAD_TIMEOUT_MS = 15_000

type Loading = {
  attempt: number
  status: 'loading' | 'there' | 'missing'
  /** Whether to reload at once after a failure. Set when a retry may succeed, but the page is still loading. */
  shouldRetryOnFailure?: boolean
}

const reload = ({ attempt }: Loading): Loading => ({ attempt: attempt + 1, status: 'loading' })

/**
 * Loading state of an embedded page of another service, such as a map or a clip. The page can't report that its service
 * never responds, so there is a time limit. Use `attempt` as the page's `key`, so that each attempt reloads it.
 */
export function useEmbedLoading() {
  const [{ attempt, status }, setLoading] = useState<Loading>({ attempt: 0, status: 'loading' })

  const handleLoad = () => setLoading((now) => ({ attempt: now.attempt, status: 'there' }))
  /** Ignores failures that the page reports after it has loaded, and a second report of the same failure. */
  const handleFailure = () =>
    setLoading((now) => {
      if (now.status === 'there' || now.attempt !== attempt) return now
      return now.shouldRetryOnFailure ? reload(now) : { ...now, status: 'missing' }
    })

  const handleRestart = () => setLoading((now) => ({ ...now, status: 'loading' }))

  useTimeLimit(status === 'loading', LOAD_TIMEOUT_MS, handleFailure, attempt)

  const retry = () => setLoading(reload)
  // When the network returns, a page that is still loading may have lost its response. So reload it if this attempt
  // fails.
  useAutoRetry(status !== 'there', () =>
    setLoading((now) => {
      // The page may have loaded at the same moment.
      if (now.status === 'there') return now
      return now.status === 'loading' ? { ...now, shouldRetryOnFailure: true } : reload(now)
    }),
  )

  return { attempt, status, retry, handleLoad, handleFailure, handleRestart }
}
