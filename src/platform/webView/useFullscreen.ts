import { useState, type RefObject } from 'react'
import type { WebView } from 'react-native-webview'
import { useBackButton } from '../backButton/useBackButton'

const MARK = 'fullscreen:'

/** The phone does not tell when a film of a page fills the screen, so the page does. */
export const tellFullscreen = `document.addEventListener('fullscreenchange', function () {
  window.ReactNativeWebView.postMessage('${MARK}' + Boolean(document.fullscreenElement))
})`

/** The back button ends a film's full screen; else it would close the app's screen below. */
export function useFullscreen(page: RefObject<WebView | null>) {
  const [isFullscreen, setFullscreen] = useState(false)
  useBackButton(isFullscreen, () => {
    setFullscreen(false)
    page.current?.injectJavaScript('document.exitFullscreen()')
  })

  return {
    /** Takes the page's message, if it is about this. */
    takeMessage(message: string) {
      const isMine = message.startsWith(MARK)
      if (isMine) setFullscreen(message === `${MARK}true`)
      return isMine
    },
    /** A page that the system ends has no time to tell. */
    noteEnd: () => setFullscreen(false),
  }
}
