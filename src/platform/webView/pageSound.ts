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
  // Whatever else may start media can be a form, and would lose what its reader has typed.
  var FILM_FRAMES = 'iframe[allow*=picture-in-picture], iframe[src*="/reel/"], .fb-post iframe, .fb-video iframe, .twitter-tweet iframe'
  var touchedFrames = new Set()
  var loose = new Set()
  // Ended since the reader last touched the page: one that plays again does so by itself.
  var rested = new Set()
  // Until the reader starts them.
  var silenced = new Set()
  // Since the last rest: a film can load for long after the reader's press, or look for an ad.
  var isPressed = false
  function noteTouch() { rested.clear() }
  addEventListener('pointerdown', noteTouch, true)
  addEventListener('keydown', noteTouch, true)
  addEventListener('click', function () { isPressed = true }, true)

  function isReadersHand() { return isPressed || navigator.userActivation.isActive }
  window.tellSound = function (isByHand = isReadersHand()) {
    window.ReactNativeWebView.postMessage('${SOUND_MARK}' + isByHand)
  }
  function isHeard(medium) { return !medium.paused && !medium.muted && medium.volume > 0 }
  function tellIfHeard({ target }) {
    var isByHand = isReadersHand() && !rested.has(target)
    if (isByHand && silenced.delete(target)) target.muted = false
    if (isHeard(target)) tellSound(isByHand)
  }
  function follow(target) {
    target.addEventListener('play', tellIfHeard, true)
    target.addEventListener('volumechange', tellIfHeard, true)
  }

  follow(document)
  // Those that are no part of the document tell it nothing.
  var play = HTMLMediaElement.prototype.play
  HTMLMediaElement.prototype.play = function () {
    if (!document.contains(this) && !loose.has(this)) {
      loose.add(this)
      follow(this)
    }
    return play.call(this)
  }
  var watch
  window.noteTouchedFrame = function () {
    clearInterval(watch)
    var frame = document.activeElement
    if (!frame || !frame.matches('iframe')) return
    // A tap that leads from this frame straight into another is not told.
    watch = setInterval(function () { if (document.activeElement !== frame) noteTouchedFrame() }, 250)
    if (!frame.matches(FILM_FRAMES)) return
    touchedFrames.add(frame)
    tellSound(true)
  }
  addEventListener('blur', noteTouchedFrame)

  window.restSound = window.restSound || function () {
    isPressed = false
    new Set([...loose, ...document.querySelectorAll('video, audio')]).forEach(function (medium) {
      if (!isHeard(medium)) return
      if (rested.has(medium)) {
        // Else it would be paused again and again.
        medium.muted = true
        silenced.add(medium)
      } else medium.pause()
      rested.add(medium)
    })
    touchedFrames.forEach(function (frame) {
      // Else the next tap into it is not told.
      frame.blur()
      frame.replaceWith(frame)
    })
    touchedFrames.clear()
  }
})()`
