import { useCallback, useRef } from 'react'
import { openEmbedLink } from './openEmbedLink'

const PAUSE_MS = 1000

/** For embeds whose links open outside the app: answers that nothing loads here. Two taps open one link. */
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
