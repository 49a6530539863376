import { useEffect, useMemo, useState } from 'react'
import { useAppDispatch } from '@/data/hooks'
import { setFullscreenMode } from '@/data/video'
import { toScriptLiteral, buildHtmlPage, postToApp } from './buildHtmlPage'
import { getPlayerScriptUrl, getPlayerPageUrl } from './playerUrls'
import { SizedWebView } from './SizedWebView'

type Video = { videoId: string; videoStart: number }

/**
 * Extracts the video's id and start time in seconds from any form of YouTube URL. Undefined when the URL has no video.
 */
export function readVideoUrl(videoUrl: string): Video | undefined {
  const [, videoId] = /(?:[?&]v=|youtu\.be\/|\/(?:embed|shorts|live|v)\/)([\w-]+)/.exec(videoUrl) ?? []
  if (!videoId) return undefined
  const [, hours = 0, minutes = 0, seconds = 0] =
    /[?&#](?:t|start)=(?:(\d+)h)?(?:(\d+)m)?(?:(\d+)s?)?/.exec(videoUrl) ?? []
  return { videoId, videoStart: Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds) }
}

/**
 * Builds a web page with YouTube's player. Its HTML must not depend on the window's size. Otherwise the page would
 * reload when a full-screen video rotates the device.
 */
const buildPage = ({ videoId, videoStart }: Video) =>
  buildHtmlPage({
    style: 'html, body { margin: 0; padding: 0; overflow: hidden; height: 100%; background: black }',
    body: `<div id="player"></div>
<script>
document.addEventListener('fullscreenchange', function () {
  ${postToApp('document.fullscreenElement !== null')}
})
var player
// A video ignores a pause while it loads. When it then starts, report that the reader did not start it.
var hasForgotten = false
function restSound() {
  if (!player) return
  hasForgotten = player.getPlayerState() === YT.PlayerState.BUFFERING
  player.pauseVideo()
}
function onYouTubeIframeAPIReady() {
  new YT.Player('player', {
    width: '100%',
    height: '100%',
    videoId: ${toScriptLiteral(videoId)},
    playerVars: { playsinline: 1, start: ${videoStart} },
    events: {
      onReady: function (event) { player = event.target },
      onStateChange: function (event) {
        if (event.data !== YT.PlayerState.PLAYING || !window.tellSound) return
        tellSound(hasForgotten ? false : undefined)
        hasForgotten = false
      },
    },
  })
}
</script>
<script src="${getPlayerScriptUrl()}"></script>`,
  })

export function YouTubeEmbed({ videoUrl, width }: { videoUrl: string; width: number }) {
  const source = useMemo(() => {
    const video = readVideoUrl(videoUrl)
    return video && { html: buildPage(video), baseUrl: getPlayerPageUrl() }
  }, [videoUrl])

  const [isFullscreen, setFullscreen] = useState(false)
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (!isFullscreen) return
    dispatch(setFullscreenMode(true))
    return () => void dispatch(setFullscreenMode(false))
  }, [isFullscreen, dispatch])

  if (!source) return null
  return (
    <SizedWebView
      testID="YouTubeEmbedWebView"
      source={source}
      width={width}
      height={Math.round((width * 9) / 16)}
      backgroundColor="black"
      scrollEnabled={false}
      allowsFullscreenVideo
      onMessage={({ data }) => setFullscreen(data === 'true')}
      // If the system ends the page's process, the page can't report that the video has left full screen.
      onRestart={() => setFullscreen(false)}
    />
  )
}
