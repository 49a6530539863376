import { useEffect, useMemo, useState } from 'react'
import { useAppDispatch } from '@/data/hooks'
import { setFullscreenMode } from '@/data/video'
import { inScript, pageText, postToApp } from './pageText'
import { playerApi, playerPageAddress } from './playerApi'
import { SizedWebView } from './SizedWebView'

type Video = { videoId: string; videoStart: number }

/** The video behind an address in any of the forms that the service gives out; none when it names no video. */
export function readVideoUrl(videoUrl: string): Video | undefined {
  const [, videoId] = /(?:[?&]v=|youtu\.be\/|\/(?:embed|shorts|live|v)\/)([\w-]+)/.exec(videoUrl) ?? []
  if (!videoId) return undefined
  const [, hours = 0, minutes = 0, seconds = 0] =
    /[?&#](?:t|start)=(?:(\d+)h)?(?:(\d+)m)?(?:(\d+)s?)?/.exec(videoUrl) ?? []
  return { videoId, videoStart: Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds) }
}

/** It depends on no measures: the page would load anew when a film that fills the screen turns the phone. */
const buildPage = ({ videoId, videoStart }: Video) =>
  pageText({
    style: 'html, body { margin: 0; padding: 0; overflow: hidden; height: 100%; background: black }',
    body: `<div id="player"></div>
<script>
document.addEventListener('fullscreenchange', function () {
  ${postToApp('document.fullscreenElement !== null')}
})
var player
// A film that is still loading forgets a pause: it is told again once it plays, which is by nobody's hand then.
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
    videoId: ${inScript(videoId)},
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
<script src="${playerApi()}"></script>`,
  })

/** The service's own player. */
export function YouTubeEmbed({ videoUrl, width }: { videoUrl: string; width: number }) {
  const source = useMemo(() => {
    const video = readVideoUrl(videoUrl)
    return video && { html: buildPage(video), baseUrl: playerPageAddress() }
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
      // The page has no time to tell that its film left the full screen.
      onRestart={() => setFullscreen(false)}
    />
  )
}
