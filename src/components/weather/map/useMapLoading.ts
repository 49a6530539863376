import { useEffect, useState } from 'react'
import { useRetryMoments } from '@/data/useRetryMoments'

const LONGEST_WAIT_MS = 15_000

/** How the map's page fares: the page alone cannot tell when the map's service never answers it. */
export function useMapLoading() {
  const [{ attempt, status }, setLoading] = useState<{
    attempt: number
    status: 'loading' | 'there' | 'missing'
  }>({ attempt: 0, status: 'loading' })

  useEffect(() => {
    if (status !== 'loading') return
    const timer = setTimeout(() => setLoading({ attempt, status: 'missing' }), LONGEST_WAIT_MS)
    return () => clearTimeout(timer)
  }, [attempt, status])

  const retry = () => setLoading({ attempt: attempt + 1, status: 'loading' })
  useRetryMoments(status === 'missing', retry)

  return { attempt, status, retry, noteMap: () => setLoading({ attempt, status: 'there' }) }
}
