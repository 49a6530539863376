import { simulator } from '../simulator.web'
import { createVideo } from './createVideo.web'
import { MAX_AD_STALL_MS } from './StallTimer'

export type AdEnd = 'onAdFinished' | 'onAdSkipped' | 'onAdError'

/** Requests an ad for an ad tag, as the native ad SDK does, and returns the URL of the ad's video. */
async function fetchVideoUrl(tag: string): Promise<string> {
  const response = await fetch(tag, { signal: AbortSignal.timeout(MAX_AD_STALL_MS) })
  const vast = new DOMParser().parseFromString(await response.text(), 'application/xml')
  const videoUrl = vast.querySelector('MediaFile')?.textContent?.trim()
  if (!videoUrl) throw new Error('No ad')
  return videoUrl
}

/**
 * An ad in its own video element above the content. For tests, `window.platform.lists.videoAds` contains the ad tags,
 * and two events end the current ad:
 *
 *     window.platform.send('videoAd', 'fail')  as if the ad could not be played
 *     window.platform.send('videoAd', 'skip')  as if the reader had skipped the ad
 */
export class VideoAd {
  readonly video = createVideo()
  private isOver = false
  private readonly stopListening = simulator.on('videoAd', (how) =>
    this.end(how === 'skip' ? 'onAdSkipped' : 'onAdError'),
  )

  constructor(
    tag: string,
    private readonly onLoaded: () => void,
    private readonly onEnd: (end: AdEnd) => void,
  ) {
    simulator.record('videoAds', tag)
    this.video.onended = () => this.end('onAdFinished')
    this.video.onerror = () => this.end('onAdError')
    fetchVideoUrl(tag).then(
      (videoUrl) => {
        this.video.src = videoUrl
        this.onLoaded()
      },
      () => this.end('onAdError'),
    )
  }

  get isLoaded() {
    return this.video.src !== ''
  }

  /** Does nothing if this ad is already over: its request can still fail while the next ad is playing. */
  end(how: AdEnd) {
    if (this.isOver) return
    this.remove()
    this.onEnd(how)
  }

  /** Removes the ad without calling `onEnd`. */
  remove() {
    this.isOver = true
    this.stopListening()
    this.video.onended = this.video.onerror = this.video.onpause = null
    this.video.pause()
    this.video.remove()
  }
}
