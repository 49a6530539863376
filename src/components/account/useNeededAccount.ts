import { useEffect, useEffectEvent } from 'react'
import { useFindAccountByIdQuery } from '@/data/profile'
import { useErrorBar } from './useErrorBar'

const PAUSE_MS = 5000

/**
 * The reader's account, for a screen that is nothing without it: for as long as it cannot be had, the reader is told,
 * and it is asked for again.
 */
export function useNeededAccount() {
  const { data: account, error, refetch } = useFindAccountByIdQuery()
  const isMissing = !account && error !== undefined
  const errorBar = useErrorBar()
  const tell = useEffectEvent((hasFailed: boolean) => (hasFailed ? errorBar.show() : errorBar.hide()))

  useEffect(() => {
    if (!isMissing) return
    tell(true)
    const timer = setInterval(refetch, PAUSE_MS)
    return () => {
      clearInterval(timer)
      tell(false)
    }
  }, [isMissing, refetch])
  return account
}
