import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { getRetryDelay } from '@/data/connection/retryEvents'
import { useFindAccountByIdQuery } from '@/data/profile'
import { useErrorBar } from './useErrorBar'

/**
 * Returns the reader's account, for a screen that can't work without it. If the account fails to load, shows an error
 * message and retries at growing intervals while the screen has focus.
 */
export function useRequiredAccount() {
  const { data: account, error, refetch } = useFindAccountByIdQuery()
  const isMissing = useIsFocused() && !account && error !== undefined
  const errorBar = useErrorBar()
  const updateErrorBar = useEffectEvent((hasFailed: boolean) =>
    hasFailed ? errorBar.show() : errorBar.hide(),
  )
  const failures = useRef(0)

  useEffect(() => {
    if (!isMissing) return
    failures.current = 0
    updateErrorBar(true)
    return () => updateErrorBar(false)
  }, [isMissing])

  // Each failure creates a new `error` object, which runs this effect again.
  useEffect(() => {
    if (!isMissing) return
    failures.current += 1
    const timer = setTimeout(refetch, getRetryDelay(failures.current))
    return () => clearTimeout(timer)
  }, [isMissing, error, refetch])
  return account
}
