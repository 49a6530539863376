import { useState, type RefObject } from 'react'
import type { WebView } from 'react-native-webview'
import { useBackButton } from '../backButton/useBackButton'

const MARK = 'fullscreen:'

/** Android doesn't report when a video in a page enters full screen, so the page reports it. */
export const fullscreenScript = `document.addEventListener('fullscreenchange', function () {
  window.ReactNativeWebView.postMessage('${MARK}' + Boolean(document.fullscreenElement))
})`

/** Lets the back button end a video's full screen. Otherwise it would close the app's screen below. */
export function useFullscreen(page: RefObject<WebView | null>) {
  const [isFullscreen, setFullscreen] = useState(false)
  useBackButton(isFullscreen, () => {
    setFullscreen(false)
    page.current?.injectJavaScript('document.exitFullscreen()')
  })

  return {
    /** Handles a message about full screen. Returns false for other messages. */
    handleMessage(message: string) {
      const isMine = message.startsWith(MARK)
      if (isMine) setFullscreen(message === `${MARK}true`)
      return isMine
    },
    /** Call this when the system ends the page, which can't report that itself. */
    handlePageEnd: () => setFullscreen(false),
  }
}
