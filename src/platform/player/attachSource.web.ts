import type Hls from 'hls.js'
import type { PlayerSource } from './types'

/** Number of sources that have failed to play since the web page was loaded. */
let failureCount = 0

/** Browsers cache a response for minutes, even if it isn't a video. After a failure, a new fragment forces a reload. */
const bypassCache = (url: string) => (failureCount > 0 ? `${url}#${failureCount}` : url)

/** Loads a source into the video element. Returns a function that removes the source. */
export function attachSource(
  video: HTMLVideoElement,
  { url, type }: PlayerSource,
  onError: (message: string) => void,
): () => void {
  let hls: Hls | undefined
  let isDetached = false

  async function attachStream() {
    const { default: HlsPlayer } = await import('hls.js')
    if (isDetached) return
    if (!HlsPlayer.isSupported()) {
      video.src = url
      return
    }
    let hasRecovered = false
    hls = new HlsPlayer({ liveDurationInfinity: true, maxBufferLength: 15 })
    hls.on(HlsPlayer.Events.ERROR, (_, { fatal, type: kind, details }) => {
      if (!fatal) return
      if (kind !== HlsPlayer.ErrorTypes.MEDIA_ERROR || hasRecovered) return onError(details)
      hasRecovered = true
      hls?.recoverMediaError()
    })
    hls.loadSource(url)
    hls.attachMedia(video)
  }

  if (type === 'hls') attachStream().catch((error) => onError(String(error)))
  else video.src = bypassCache(url)

  return () => {
    isDetached = true
    if (video.error) failureCount += 1
    hls?.destroy()
    video.removeAttribute('src')
    video.load()
  }
}
