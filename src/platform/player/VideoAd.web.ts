import { simulator } from '../simulator.web'
import { LONGEST_AD_STALL_MS } from './StallTimer'

export type AdEnd = 'onAdFinished' | 'onAdSkipped' | 'onAdError'

/** Requests an ad for an ad tag, as the native ad SDK does, and returns the URL of the ad's video. */
async function fetchVideoUrl(tag: string): Promise<string> {
  const answer = await fetch(tag, { signal: AbortSignal.timeout(LONGEST_AD_STALL_MS) })
  const vast = new DOMParser().parseFromString(await answer.text(), 'application/xml')
  const film = vast.querySelector('MediaFile')?.textContent?.trim()
  if (!film) throw new Error('No ad')
  return film
}

/**
 * An ad in its own video element above the content. `window.platform.send('videoAd', 'fail')` ends the current ad with
 * an error, 'skip' as if the reader had skipped it. `window.platform.lists.videoAds` holds the tags.
 */
export class VideoAd {
  readonly video = document.createElement('video')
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
    this.video.playsInline = true
    this.video.onended = () => this.end('onAdFinished')
    this.video.onerror = () => this.end('onAdError')
    fetchVideoUrl(tag).then(
      (film) => {
        this.video.src = film
        this.onLoaded()
      },
      () => this.end('onAdError'),
    )
  }

  get isLoaded() {
    return this.video.src !== ''
  }

  /** Ignores a request that fails after the ad was skipped or removed: another ad may be playing by then. */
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
