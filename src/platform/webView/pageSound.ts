/** Prefix of the messages about a page's sound. */
export const SOUND_MARK = 'sound:'

/**
 * Script that notifies the app when video or audio in a page is audible, and whether the reader started it. The app
 * calls the page's `restSound()` to stop all sound. Pages that embed the player of a video service define their own
 * `restSound()`, and call `tellSound()` when the player starts.
 *
 * Scripts can't observe or stop videos in frames of other sites. So a tap into a video frame counts as a start, and the
 * frame is reloaded to stop the video.
 */
export const pageSound = `(function () {
  // Only frames that surely show a video: others may hold a form, which would lose its input in a reload.
  var FILM_FRAMES = 'iframe[allow*=picture-in-picture], iframe[src*="/reel/"], .fb-post iframe, .fb-video iframe, .twitter-tweet iframe'
  var touchedFrames = new Set()
  var loose = new Set()
  // Media stopped since the reader last touched the page. If they play again, the reader did not start them.
  var rested = new Set()
  // Media that stay muted until the reader starts them.
  var silenced = new Set()
  // Whether the reader has clicked since the last restSound(). A video can start long after the click, as behind an ad.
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
  // Events of media elements outside the document don't reach the document.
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
    // No event reports a tap that moves the focus from one frame directly into another. In a browser, the app calls this
    // function after a tap, sometimes before the focus has moved.
    watch = setInterval(function () { if (document.activeElement !== frame) noteTouchedFrame() }, 250)
    if (!frame || !frame.matches(FILM_FRAMES)) return
    touchedFrames.add(frame)
    tellSound(true)
  }
  addEventListener('blur', noteTouchedFrame)

  window.restSound = window.restSound || function () {
    isPressed = false
    new Set([...loose, ...document.querySelectorAll('video, audio')]).forEach(function (medium) {
      if (!isHeard(medium)) return
      if (rested.has(medium)) {
        // The page has restarted it by itself. A second pause would not last, so mute it.
        medium.muted = true
        silenced.add(medium)
      } else medium.pause()
      rested.add(medium)
    })
    touchedFrames.forEach(function (frame) {
      // Otherwise no event reports the next tap into this frame.
      frame.blur()
      frame.replaceWith(frame)
    })
    touchedFrames.clear()
  }
})()`
