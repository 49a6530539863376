import { postToApp } from './pageText'

/**
 * Tells the page's height every half second, until it has not changed five times in a row; again when the page
 * gets another width.
 */
export const GET_WINDOW_HEIGHT = `(function () {
  var timer
  var width
  function measure() {
    if (innerWidth === width) return
    width = innerWidth
    clearInterval(timer)
    var saved = -1
    var steady = 0
    timer = setInterval(function () {
      var body = document.body
      var root = document.documentElement
      var height = Math.max(body.scrollHeight, body.offsetHeight,
        root.clientHeight, root.scrollHeight, root.offsetHeight, window.innerHeight)
      if (height !== saved) {
        saved = height
        steady = 0
      } else if (++steady === 5) clearInterval(timer)
      ${postToApp('height')}
    }, 500)
  }
  function start() {
    measure()
    addEventListener('resize', measure)
  }
  if (document.readyState === 'complete') start()
  else addEventListener('load', start)
})()`

/** Tells the address of the panel that the page has drawn two frames deep. */
export const EXTRACT_TAGBOARD_UUID = `addEventListener('load', function () {
  setTimeout(function () {
    var page = document.querySelector('.tagboard-iframe').contentDocument
    ${postToApp("page.querySelector('.smart-panel-iframe').src")}
  }, 300)
})`
