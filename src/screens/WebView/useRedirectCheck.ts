import { useCallback, useRef } from 'react'
import { originOf } from '@/lib/originOf'
import { goBack, type WebviewScreenParams } from '@/navigation'

/**
 * Returns a function that checks each URL to which the page navigates. With `closeOnRedirect`, the first URL of another
 * origin does not load. Instead, the screen closes and passes the URL to `onRedirectIntercepted`.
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
      // The page can redirect again while this screen closes. A second `goBack` would also close the previous screen.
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
