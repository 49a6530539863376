/*
 * Builds the HTML page in which a clip plays. Its script loads the YouTube iframe API, which calls
 * `onYouTubeIframeAPIReady` when it is ready, and that function creates the player in the
 * `#player` element. Messages to the app go through `window.ReactNativeWebView`: the ready, state
 * and error events as JSON, a change of fullscreen as the bare text "true" or "false".
 */
import { toScriptLiteral, buildHtmlPage } from '@/components/story/embeds/web/buildHtmlPage'
import { getPlayerScriptUrl, getPlayerPageUrl } from '@/components/story/embeds/web/playerUrls'

const style = `
html, body { position: fixed; inset: 0; margin: 0; overflow: hidden; background: #000 }
#player { display: block; width: 100%; height: 100% }`

/**
 * `player` and `onYouTubeIframeAPIReady` have to stay global under these names, because the API
 * looks up the function and the commands of `ShortsPlayer` refer to `player`. `toScriptLiteral`
 * returns complete literals, so no quotes belong around its results. If the API fails to load, the
 * page can post two errors, one from `onerror` and one after 10 seconds. Neither has an
 * `errorCode`, because `JSON.stringify` leaves out undefined values.
 */
const script = (videoId: string, videoStart: string) => `
function post(message) {
  window.ReactNativeWebView.postMessage(typeof message === 'string' ? message : JSON.stringify(message))
}
function postError(error, errorCode) {
  post({ type: 'playerError', error: error, errorCode: errorCode })
}
document.addEventListener('fullscreenchange', function () {
  post(String(document.fullscreenElement !== null))
})

var api = document.createElement('script')
api.src = ${toScriptLiteral(getPlayerScriptUrl())}
api.onerror = function () { postError('Failed to load YouTube iframe API') }
var firstScript = document.getElementsByTagName('script')[0]
firstScript.parentNode.insertBefore(api, firstScript)
setTimeout(function () {
  if (!window.YT || !window.YT.Player) postError('YouTube API failed to load within timeout')
}, 10000)

var player = null
var errors = {
  2: 'Invalid video ID or video not found',
  5: 'HTML5 player error',
  100: 'Video not available or private',
  101: 'Video not allowed to be played in embedded players',
  150: 'Video not allowed to be played in embedded players',
}
function onYouTubeIframeAPIReady() {
  try {
    player = new YT.Player('player', {
      height: '100%',
      width: '100%',
      videoId: ${toScriptLiteral(videoId)},
      playerVars: {
        playsinline: 1,
        start: ${toScriptLiteral(videoStart)},
        controls: 0,
        enablejsapi: 1,
        origin: ${toScriptLiteral(getPlayerPageUrl())},
      },
      events: {
        onReady: function () { post({ type: 'playerReady' }) },
        onStateChange: function (event) { post({ type: 'playerStateChange', value: event.data }) },
        onError: function (event) {
          postError(errors[event.data] || 'YouTube error code: ' + event.data, event.data)
        },
      },
    })
  } catch (error) {
    postError('Failed to create YouTube player: ' + error.message)
  }
}`

/** HTML page that consists of a YouTube player without controls. A `ShortsPlayer` controls it. */
export const shortsTemplate = ({ videoId, videoStart }: { videoId: string; videoStart: string }) =>
  buildHtmlPage({
    head: '<meta name="referrer" content="strict-origin-when-cross-origin">',
    style,
    body: `<div id="player"></div><script>${script(videoId, videoStart)}</script>`,
  })
