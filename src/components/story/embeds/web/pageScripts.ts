import { postToApp } from './pageText'

/** Begins the messages about frames. */
export const FRAME_MARK = 'frame:'

/**
 * Tells how high the page's content is, again whenever that changes. What is as high as its window would grow with
 * it for ever: content that is higher again in each new window is left as it is.
 */
export const GET_DYNAMIC_WINDOW_HEIGHT = `(function () {
  var told = 0
  var growths = 0
  function measure() {
    var root = document.documentElement
    return root.scrollHeight > innerHeight ? root.scrollHeight : Math.ceil(root.getBoundingClientRect().height)
  }
  function tell() {
    var height = measure()
    if (height === told) return
    told = height
    ${postToApp('height')}
  }
  function start() {
    tell()
    new ResizeObserver(tell).observe(document.documentElement)
    new MutationObserver(tell).observe(document.body, { attributes: true, childList: true, subtree: true })
    addEventListener('resize', function () {
      growths = measure() > told ? growths + 1 : 0
      if (growths > 1) told = measure()
    })
  }
  if (document.readyState === 'loading') addEventListener('DOMContentLoaded', start)
  else start()
})()`

/**
 * Tells when the reader has tapped into a frame that may scroll by itself, and when outside again. One that fills
 * the screen is none of these: the reader would find no place to move the story.
 */
export const TELL_FRAME = `(function () {
  function tell() {
    var frame = document.activeElement
    var scrolls = frame.tagName === 'IFRAME' && frame.scrolling !== 'no' && frame.clientHeight < screen.height * 0.75
    ${postToApp(`'${FRAME_MARK}' + scrolls`)}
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
