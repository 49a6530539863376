import { postToApp, VIEWPORT } from './buildHtmlPage'

/** Prefix of the messages from `REPORT_FRAME_FOCUS`, to tell them from heights and from the page's own messages. */
export const FRAME_MARK = 'frame:'

/**
 * Reports the height of the page's content whenever it changes, with two exceptions:
 * - If the content grows each time the web view grows, the new height is not reported. Otherwise both would grow
 *   forever.
 * - After the first ten seconds, in which the page loads, a lower height is only reported when the reader has just
 *   touched the page. Otherwise the story below a carousel would move with each slide.
 */
export const GET_DYNAMIC_WINDOW_HEIGHT = `(function () {
  var LOADED_MS = 10000
  var told = 0
  var growths = 0
  var width = innerWidth
  function measure() {
    var root = document.documentElement
    if (root.scrollHeight > innerHeight) return root.scrollHeight
    var content = document.body.scrollHeight
    return content && Math.ceil(Math.max(content, root.getBoundingClientRect().height))
  }
  function tell() {
    var height = measure()
    var mayShrink = performance.now() < LOADED_MS || navigator.userActivation.isActive
    if (height === told || (height < told && !mayShrink)) return
    told = height
    ${postToApp('height')}
  }
  function start() {
    // Without this tag, Android zooms the page out, and the page needs less height than it reports.
    if (!document.querySelector('meta[name=viewport]'))
      document.head.append(Object.assign(document.createElement('meta'), {
        name: 'viewport',
        content: '${VIEWPORT}',
      }))
    tell()
    new ResizeObserver(tell).observe(document.documentElement)
    new MutationObserver(tell).observe(document.body, { attributes: true, childList: true, subtree: true })
    addEventListener('resize', function () {
      if (innerWidth !== width) told = growths = 0
      width = innerWidth
      growths = measure() > told ? growths + 1 : 0
      if (growths > 1) told = measure()
    })
  }
  if (document.readyState === 'loading') addEventListener('DOMContentLoaded', start)
  else start()
})()`

/**
 * Reports when the reader taps into an iframe that can scroll, and when they tap outside again. Iframes that allow full
 * screen don't count, because they show videos, which don't scroll.
 */
export const REPORT_FRAME_FOCUS = `(function () {
  var scrolling = 'iframe:not([scrolling=no]):not([allowfullscreen]):not([allow*=fullscreen])'
  function tell() {
    ${postToApp(`'${FRAME_MARK}' + document.activeElement.matches(scrolling)`)}
  }
  addEventListener('blur', tell)
  addEventListener('focus', tell)
})()`

/**
 * Submits forms in the same window. If a form asked for a new window, Android would submit it without showing the
 * response.
 */
export const KEEP_FORMS_IN_PAGE = `addEventListener('submit', function (event) {
  if (event.target.target === '_blank') event.target.target = ''
})`

/** Reports the URL of the Tagboard panel, which the page shows in an iframe inside another iframe. */
export const EXTRACT_TAGBOARD_UUID = `addEventListener('load', function () {
  setTimeout(function () {
    var page = document.querySelector('.tagboard-iframe').contentDocument
    ${postToApp("page.querySelector('.smart-panel-iframe').src")}
  }, 300)
})`
