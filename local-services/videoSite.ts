import { text, type Service } from './http'
import { mediaOf } from './media'

/**
 * Simplified version of the video site's player script, with the same methods, states and errors. Like the real player,
 * it reports an error if the page has no host name, or if the page's host is the video site itself.
 */
const playerApi = `(function () {
  var here = document.currentScript.src
  var NOT_FOUND = 100, BROKEN = 5, INVALID = 2, UNNAMED = 153
  var LOADING_MS = 500
  var pageHost = new URL(document.baseURI).hostname

  function Player(id, options) {
    var settings = options.playerVars || {}
    var events = options.events || {}
    var place = document.getElementById(id)
    var video = document.createElement('video')
    var state = -1
    // The site's player loads a video only when it should play. Until then, it ignores pauses and has no duration.
    var hasPlayed = false
    var player = this
    var tell = function (name, data) { if (events[name]) events[name]({ target: player, data: data }) }
    var change = function (next) {
      if (next === state) return
      state = next
      tell('onStateChange', next)
    }

    var size = function (value) { return typeof value === 'number' ? value + 'px' : value }
    place.style.cssText = 'position:relative;background:#000;width:' + size(options.width) + ';height:' + size(options.height)
    video.style.cssText = 'position:absolute;inset:0;width:100%;height:100%;object-fit:' + (settings.controls === 0 ? 'cover' : 'contain')
    video.playsInline = true
    video.crossOrigin = 'anonymous'
    video.preload = 'auto'
    place.replaceChildren(video)
    if (settings.controls !== 0) {
      video.controls = true
      var title = document.createElement('a')
      title.href = 'https://www.youtube.com/watch?v=' + options.videoId
      title.textContent = options.videoId + ' from ' + (settings.start || 0) + ' s'
      title.style.cssText = 'position:absolute;top:0;margin:12px;color:#fff;text-decoration:none;font:600 16px system-ui,sans-serif'
      place.append(title)
    }

    video.onloadedmetadata = function () {
      video.currentTime = (Number(settings.start) || 0) % video.duration
      tell('onReady')
      change(5)
    }
    video.onwaiting = function () { change(3) }
    video.onplaying = function () { hasPlayed = true; change(1) }
    video.onpause = function () { if (!video.ended) change(2) }
    video.onended = function () { change(0) }
    video.onerror = function () { tell('onError', video.error.code === 4 ? NOT_FOUND : BROKEN) }

    // Chromium mixes the sound of all frames without an origin in the first one that plays. When that frame is
    // removed, the others stop. An audio context for each player prevents that. Safari doesn't start the context, so
    // the video plays without it there.
    var sound
    function takeOwnMixer() {
      if (sound) return
      sound = new AudioContext()
      sound.resume().then(function () { sound.createMediaElementSource(video).connect(sound.destination) })
    }
    function play() {
      video.play().then(takeOwnMixer, function (error) { if (error.name === 'NotAllowedError') change(2) })
    }
    var isFirstCall = true
    this.playVideo = function () {
      // Only the first call waits. A later one can follow a click, and Safari allows sound only shortly after a click.
      if (!isFirstCall) return play()
      isFirstCall = false
      setTimeout(function () { if (state === 3) play() }, LOADING_MS)
      change(3)
    }
    this.pauseVideo = function () { if (state !== 3) video.pause() }
    this.stopVideo = function () { video.pause(); video.currentTime = 0; change(5) }
    // A paused video stays paused at the new position. Otherwise, seeking also starts playback.
    this.seekTo = function (seconds) {
      video.currentTime = seconds
      if (state !== 2) player.playVideo()
    }
    this.mute = function () { video.muted = true }
    this.unMute = function () { video.muted = false }
    this.isMuted = function () { return video.muted }
    this.setVolume = function (volume) { video.volume = volume / 100 }
    this.getVolume = function () { return video.volume * 100 }
    this.getCurrentTime = function () { return video.currentTime }
    this.getDuration = function () { return hasPlayed ? video.duration : 0 }
    this.getPlayerState = function () { return state }

    if (/^$|youtube\\.com$/.test(pageHost)) setTimeout(function () { tell('onError', UNNAMED) })
    else if (/^[\\w-]+$/.test(options.videoId)) video.src = new URL('videos/' + options.videoId + '.mp4', here).href
    else setTimeout(function () { tell('onError', INVALID) })
  }

  window.YT = { Player: Player, PlayerState: { ENDED: 0, PLAYING: 1, PAUSED: 2, BUFFERING: 3 } }
  setTimeout(function () { window.onYouTubeIframeAPIReady && onYouTubeIframeAPIReady() })
})()`

/** Serves the player's script and the videos. A video's id names its film, such as "harbor-0". */
export const videoSite: Service = ({ path }) =>
  path === '/iframe_api' ? text(playerApi, 'text/javascript') : mediaOf(path)
