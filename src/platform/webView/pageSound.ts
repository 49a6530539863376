/** Begins the messages about what is heard of a page. */
export const SOUND_MARK = 'sound:'

/**
 * Lets a page tell when one of its films or recordings starts to be heard, and whether by the reader's hand; its
 * `restSound()` ends them. A page that steers another service's player has a `restSound` of its own, and calls
 * `tellSound()`.
 *
 * Frames of other sites neither tell nor obey: a tap into a film's frame counts as its start, and it ends by loading
 * anew.
 */
export const pageSound = `(function () {
  var FILM_FRAMES = 'iframe:is([allow*=autoplay], [allow*=encrypted-media], .twitter-tweet *, .instagram-media)'
  var touchedFrames = new Set()
  var loose = new Set()
  // What plays again at once does so by itself.
  var restedAt = new WeakMap()
  function hasJustRested(medium) { return performance.now() - restedAt.get(medium) < 1000 }

  window.tellSound = function (isByHand = navigator.userActivation.isActive) {
    window.ReactNativeWebView.postMessage('${SOUND_MARK}' + isByHand)
  }
  function isHeard(medium) { return !medium.paused && !medium.muted && medium.volume > 0 }
  function tellIfHeard({ target }) {
    if (isHeard(target)) tellSound(navigator.userActivation.isActive && !hasJustRested(target))
  }
  function follow(target) {
    target.addEventListener('play', tellIfHeard, true)
    target.addEventListener('volumechange', tellIfHeard, true)
  }

  follow(document)
  // Those that are no part of the document tell it nothing.
  var play = HTMLMediaElement.prototype.play
  HTMLMediaElement.prototype.play = function () {
    if (this.getRootNode() !== document && !loose.has(this)) {
      loose.add(this)
      follow(this)
    }
    return play.call(this)
  }
  window.noteTouchedFrame = function () {
    var frame = document.activeElement
    if (!frame || !frame.matches(FILM_FRAMES)) return
    touchedFrames.add(frame)
    tellSound(true)
  }
  addEventListener('blur', noteTouchedFrame)

  window.restSound = window.restSound || function () {
    new Set([...loose, ...document.querySelectorAll('video, audio')]).forEach(function (medium) {
      if (!isHeard(medium)) return
      // Else it would be paused again and again.
      if (hasJustRested(medium)) medium.muted = true
      else medium.pause()
      restedAt.set(medium, performance.now())
    })
    touchedFrames.forEach(function (frame) { frame.replaceWith(frame) })
    touchedFrames.clear()
  }
})()`
