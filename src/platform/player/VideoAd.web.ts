import { simulator } from '../simulator.web'
import { LONGEST_AD_STALL_MS } from './Patience'

export type AdEnd = 'onAdFinished' | 'onAdSkipped' | 'onAdError'

/** Asks the ad server of a tag for an ad, as the phone's ad SDK does, and gives the address of its film. */
async function findFilm(tag: string): Promise<string> {
  const answer = await fetch(tag, { signal: AbortSignal.timeout(LONGEST_AD_STALL_MS) })
  const vast = new DOMParser().parseFromString(await answer.text(), 'application/xml')
  const film = vast.querySelector('MediaFile')?.textContent?.trim()
  if (!film) throw new Error('No ad')
  return film
}

/**
 * One ad, in an element of its own above the content. `window.platform.send('videoAd', 'fail')` ends the one
 * that is there with an error, 'skip' as if the reader had skipped it; `lists.videoAds` holds the tags.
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
    findFilm(tag).then(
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

  /** An answer can still fail after the ad was skipped or taken away: by then another one may be there. */
  end(how: AdEnd) {
    if (this.isOver) return
    this.remove()
    this.onEnd(how)
  }

  /** Takes it away without a word. */
  remove() {
    this.isOver = true
    this.stopListening()
    this.video.onended = this.video.onerror = this.video.onpause = null
    this.video.pause()
    this.video.remove()
  }
}
