import type Hls from 'hls.js'
import type { PlayerSource } from './types'

/** How many sources of this page could not be played. */
let lost = 0

/** The browser keeps for minutes what came from an address, be it a film or not. To another one it goes anew. */
const fresh = (url: string) => (lost > 0 ? `${url}#${lost}` : url)

/** Loads a source into the element; the result takes it out again. */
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
  else video.src = fresh(url)

  return () => {
    isDetached = true
    if (video.error) lost += 1
    hls?.destroy()
    video.removeAttribute('src')
    video.load()
  }
}
