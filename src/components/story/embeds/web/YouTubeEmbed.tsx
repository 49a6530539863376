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

const buildPage = ({ videoId, videoStart }: Video, width: number, height: number) =>
  pageText({
    style: 'html, body { margin: 0; padding: 0; overflow: hidden; height: 100%; background: black }',
    body: `<div id="player"></div>
<script>
document.addEventListener('fullscreenchange', function () {
  ${postToApp('document.fullscreenElement !== null')}
})
function onYouTubeIframeAPIReady() {
  new YT.Player('player', {
    width: ${width},
    height: ${height},
    videoId: ${inScript(videoId)},
    playerVars: { playsinline: 1, start: ${videoStart} },
  })
}
</script>
<script src="${playerApi()}"></script>`,
  })

/** The service's own player. */
export function YouTubeEmbed({ videoUrl, width }: { videoUrl: string; width: number }) {
  const height = Math.round((width * 9) / 16)
  const page = useMemo(() => {
    const video = readVideoUrl(videoUrl)
    return video && buildPage(video, width, height)
  }, [videoUrl, width, height])

  const [isFullscreen, setFullscreen] = useState(false)
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (!isFullscreen) return
    dispatch(setFullscreenMode(true))
    return () => void dispatch(setFullscreenMode(false))
  }, [isFullscreen, dispatch])

  if (!page) return null
  return (
    <SizedWebView
      testID="YouTubeEmbedWebView"
      source={{ html: page, baseUrl: playerPageAddress() }}
      width={width}
      height={height}
      backgroundColor="black"
      scrollEnabled={false}
      allowsFullscreenVideo
      onMessage={({ data }) => setFullscreen(data === 'true')}
      // The page has no time to tell that its film left the full screen.
      onRestart={() => setFullscreen(false)}
    />
  )
}
