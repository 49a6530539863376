import { getAnalytics4 } from '@/services/analytics'
import type { WebviewHandler } from './types'

const CLICK = 'safe_driving_click'

/**
 * Logs clicks on the safe-driving page. The page posts a message to its own window for each click, and the injected
 * script forwards the message to the app.
 */
export const createSafeDrivingHandler = (): WebviewHandler => ({
  injectScript: (allowedOrigins = []) =>
    allowedOrigins.length === 0
      ? ''
      : `(function () {
  var allowedOrigins = ${JSON.stringify(allowedOrigins)}
  window.addEventListener('message', function (event) {
    try {
      if (allowedOrigins.indexOf(event.origin) === -1) return
      if (!event.data || event.data.event !== '${CLICK}') return
      if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify(event.data))
    } catch (error) {}
  })
})()`,

  handleMessage({ data }) {
    try {
      const message = JSON.parse(data)
      if (message?.event === CLICK)
        void getAnalytics4().logEvent(CLICK, { content_type: message.safe_driving_click_type })
    } catch {
      // Ignore other messages, which may not be JSON.
    }
  },
})
