import { useCallback, useRef } from 'react'
import { openEmbedLink } from './openEmbedLink'

const PAUSE_MS = 1000

/**
 * Returns a callback for `shouldLoad` and `onOpenWindow` that opens links outside the app. A double tap opens the link
 * only once.
 */
export function useLinksOutside() {
  const isBusy = useRef(false)
  return useCallback((url: string) => {
    if (!isBusy.current) {
      isBusy.current = true
      void openEmbedLink(url).then(() => setTimeout(() => (isBusy.current = false), PAUSE_MS))
    }
    return false
  }, [])
}
