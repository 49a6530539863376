import { useState } from 'react'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import { useTimeLimit } from './useTimeLimit'

const LONGEST_WAIT_MS = 15_000

type Loading = {
  attempt: number
  status: 'loading' | 'there' | 'missing'
  /** A new try may work, but the page that loads may still come. */
  isNextDue?: boolean
}

const loadAnew = ({ attempt }: Loading): Loading => ({ attempt: attempt + 1, status: 'loading' })

/**
 * How a map or a clip fares whose page is another service's: the page alone cannot tell when that never answers it.
 * Keyed by `attempt`, the page starts anew with each.
 */
export function useEmbedLoading() {
  const [{ attempt, status }, setLoading] = useState<Loading>({ attempt: 0, status: 'loading' })

  const noteThere = () => setLoading((now) => ({ attempt: now.attempt, status: 'there' }))
  /** What is there stays, whatever its page reports afterwards. One page can tell of a failure twice. */
  const noteFailure = () =>
    setLoading((now) => {
      if (now.status === 'there' || now.attempt !== attempt) return now
      return now.isNextDue ? loadAnew(now) : { ...now, status: 'missing' }
    })

  const noteRestart = () => setLoading((now) => ({ ...now, status: 'loading' }))

  useTimeLimit(status === 'loading', LONGEST_WAIT_MS, noteFailure, attempt)

  const retry = () => setLoading(loadAnew)
  // A page that waits for an answer since the network was lost gets none when that is back.
  useRetryMoments(status !== 'there', () =>
    setLoading((now) => (now.status === 'loading' ? { ...now, isNextDue: true } : loadAnew(now))),
  )

  return { attempt, status, retry, noteThere, noteFailure, noteRestart }
}
