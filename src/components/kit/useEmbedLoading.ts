import { useState } from 'react'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useTimeLimit } from './useTimeLimit'

const LONGEST_WAIT_MS = 15_000

type Loading = {
  attempt: number
  status: 'loading' | 'there' | 'missing'
  /**
   * A retry may succeed now, but the running attempt may also still succeed. If it fails, the next one starts at once.
   */
  isNextDue?: boolean
}

const loadAnew = ({ attempt }: Loading): Loading => ({ attempt: attempt + 1, status: 'loading' })

/**
 * Loading state of an embedded page of another service, such as a map or a clip. The page can't report that its service
 * never responds, so there is a time limit. Use `attempt` as the page's `key`, so that each attempt reloads it.
 */
export function useEmbedLoading() {
  const [{ attempt, status }, setLoading] = useState<Loading>({ attempt: 0, status: 'loading' })

  const noteThere = () => setLoading((now) => ({ attempt: now.attempt, status: 'there' }))
  /** Ignores failures that the page reports after it has loaded, and a second report of the same failure. */
  const noteFailure = () =>
    setLoading((now) => {
      if (now.status === 'there' || now.attempt !== attempt) return now
      return now.isNextDue ? loadAnew(now) : { ...now, status: 'missing' }
    })

  const noteRestart = () => setLoading((now) => ({ ...now, status: 'loading' }))

  useTimeLimit(status === 'loading', LONGEST_WAIT_MS, noteFailure, attempt)

  const retry = () => setLoading(loadAnew)
  // A page that was waiting when the network was lost never gets its response, even when the network returns.
  useAutoRetry(status !== 'there', () =>
    setLoading((now) => (now.status === 'loading' ? { ...now, isNextDue: true } : loadAnew(now))),
  )

  return { attempt, status, retry, noteThere, noteFailure, noteRestart }
}
