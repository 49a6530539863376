import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { retryPause } from '@/data/connection/retryMoments'
import { useFindAccountByIdQuery } from '@/data/profile'
import { useErrorBar } from './useErrorBar'

/**
 * The reader's account, for a screen that is nothing without it: for as long as it cannot be had and the screen is in
 * front, the reader is told, and it is asked for again, less and less often.
 */
export function useNeededAccount() {
  const { data: account, error, refetch } = useFindAccountByIdQuery()
  const isMissing = useIsFocused() && !account && error !== undefined
  const errorBar = useErrorBar()
  const tell = useEffectEvent((hasFailed: boolean) => (hasFailed ? errorBar.show() : errorBar.hide()))
  const failures = useRef(0)

  useEffect(() => {
    if (!isMissing) return
    failures.current = 0
    tell(true)
    return () => tell(false)
  }, [isMissing])

  // Each failure brings an error of its own.
  useEffect(() => {
    if (!isMissing) return
    failures.current += 1
    const timer = setTimeout(refetch, retryPause(failures.current))
    return () => clearTimeout(timer)
  }, [isMissing, error, refetch])
  return account
}
