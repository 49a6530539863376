import { useState, type RefObject } from 'react'
import type { WebView } from 'react-native-webview'
import { useBackButton } from '../backButton/useBackButton'

const MARK = 'fullscreen:'

/** Android doesn't report when a video in a page enters full screen, so the page reports it. */
export const fullscreenScript = `document.addEventListener('fullscreenchange', function () {
  window.ReactNativeWebView.postMessage('${MARK}' + Boolean(document.fullscreenElement))
})`

/** Lets the back button leave a full-screen video. Otherwise, it would close the app's screen behind the video. */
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
    /** Call this when the system has ended the page's process. Such a page can't report that full screen has ended. */
    handlePageEnd: () => setFullscreen(false),
  }
}
