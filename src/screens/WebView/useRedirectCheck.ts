import { useCallback, useRef } from 'react'
import { originOf } from '@/lib/originOf'
import { goBack, type WebviewScreenParams } from '@/navigation'

/**
 * The check of each address that the page leads to. With `closeOnRedirect` the first address of another
 * origin than the opening one is not loaded: the screen closes and hands it to whoever opened it.
 */
export function useRedirectCheck({ closeOnRedirect, onRedirectIntercepted }: WebviewScreenParams) {
  const firstOrigin = useRef<string>(undefined)
  const isClosed = useRef(false)

  return useCallback(
    (url: string): boolean => {
      if (!closeOnRedirect) return true
      const origin = originOf(url)
      firstOrigin.current ??= origin
      if (origin === firstOrigin.current) return true
      // Another step before the screen is gone must not close the one below it too.
      if (!isClosed.current) {
        isClosed.current = true
        goBack()
        onRedirectIntercepted?.(url, readQuery(url))
      }
      return false
    },
    [closeOnRedirect, onRedirectIntercepted],
  )
}

function readQuery(url: string): Record<string, string> {
  try {
    return Object.fromEntries(new URL(url).searchParams)
  } catch {
    return {}
  }
}
