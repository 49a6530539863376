import { postToApp } from './pageText'

/** Begins the messages about frames. */
export const FRAME_MARK = 'frame:'

/**
 * Tells how high the page's content is, again whenever that changes. What is as high as its window would grow with
 * it for ever: content that is higher again in each new window is left as it is. Once it has loaded, a page gets lower
 * only by the reader's hand: a carousel would move the story with each turn.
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
 * Tells when the reader has tapped into a frame that may scroll by itself, and when outside again. A frame that may
 * fill the screen shows a film, and has nothing to scroll.
 */
export const TELL_FRAME = `(function () {
  var scrolling = 'iframe:not([scrolling=no]):not([allowfullscreen]):not([allow*=fullscreen])'
  function tell() {
    ${postToApp(`'${FRAME_MARK}' + document.activeElement.matches(scrolling)`)}
  }
  addEventListener('blur', tell)
  addEventListener('focus', tell)
})()`

/** Tells the address of the panel that the page has drawn two frames deep. */
export const EXTRACT_TAGBOARD_UUID = `addEventListener('load', function () {
  setTimeout(function () {
    var page = document.querySelector('.tagboard-iframe').contentDocument
    ${postToApp("page.querySelector('.smart-panel-iframe').src")}
  }, 300)
})`
