import { useCallback, useRef, useState, type RefObject } from 'react'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { checkConnection } from '@/data/connection/checkConnection'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useAppDispatch } from '@/data/hooks'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'
import type { WebViewHandle } from '@/platform/webView'
import { isWeatherPage } from './isWeatherPage'

/**
 * Reloads an old page about the weather when the reader returns to it. Never reloads other pages, because they may
 * contain a form that the reader has filled in. Returns event handlers for the web view.
 */
export function useFreshWeatherPage(page: RefObject<WebViewHandle | null>) {
  const dispatch = useAppDispatch()
  const url = useRef('')
  const loadedAt = useRef(0)
  const [isDelayed, setIsDelayed] = useState(false)

  const reloadIfOld = useCallback(async () => {
    const isOld = () => isWeatherPage(url.current) && ageOf(loadedAt.current) >= MAX_AGE_MS
    if (!isOld()) return setIsDelayed(false)
    // Without a network, an error would replace the old page.
    const isConnected = await dispatch(checkConnection())
    setIsDelayed(!isConnected)
    // The page may have changed during the check.
    if (!isConnected || !isOld()) return
    loadedAt.current = Date.now()
    page.current?.reload()
  }, [dispatch, page])
  useOnReturn(reloadIfOld)
  useAutoRetry(isDelayed, reloadIfOld)

  return {
    handleNavigation: (next: string) => void (url.current = next),
    handleLoad: () => void (loadedAt.current = Date.now()),
  }
}
