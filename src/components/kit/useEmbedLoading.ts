import { useState } from 'react'
import { useRetryMoments } from '@/data/connection/useRetryMoments'
import { useTimeLimit } from './useTimeLimit'

const LONGEST_WAIT_MS = 15_000

type Loading = { attempt: number; status: 'loading' | 'there' | 'missing' }

/**
 * How a map or a clip fares whose page is another service's: the page alone cannot tell when that never answers it.
 * Keyed by `attempt`, the page starts anew with each.
 */
export function useEmbedLoading() {
  const [{ attempt, status }, setLoading] = useState<Loading>({ attempt: 0, status: 'loading' })

  const noteThere = () => setLoading((now) => ({ ...now, status: 'there' }))
  /** What is there stays, whatever its page reports afterwards. */
  const noteFailure = () =>
    setLoading((now) => (now.status === 'there' ? now : { ...now, status: 'missing' }))

  const noteRestart = () => setLoading((now) => ({ ...now, status: 'loading' }))

  useTimeLimit(status === 'loading', LONGEST_WAIT_MS, noteFailure)

  const retry = () => setLoading({ attempt: attempt + 1, status: 'loading' })
  // A page that waits for an answer since the network was lost gets none when that is back.
  useRetryMoments(status !== 'there', retry)

  return { attempt, status, retry, noteThere, noteFailure, noteRestart }
}
