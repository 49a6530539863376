import { randomUUID } from 'expo-crypto'
import { AdEvent, type ReactVideoProps, type ReactVideoSource, type VideoRef } from 'react-native-video'
import { keepAwake } from '../keepAwake'
import { localAddress } from '../localServices/localAddress'
import { isLiveStream } from './isLiveStream'
import type { KitPlayer, PlayerEvents, PlayerSource, SubtitleTrack } from './types'

/** What the phone's view is told to show. */
type Settings = {
  source?: ReactVideoSource
  paused: boolean
  muted: boolean
  subtitle?: string
  /** A view does not load the same source twice: after a failure another one has to. */
  viewNumber: number
}

/** A wait for data also looks like a pause at first. */
const PAUSE_IS_SURE_AFTER_MS = 150

const toNativeSource = ({ url, type, liveAds }: PlayerSource): ReactVideoSource => ({
  uri: localAddress(url),
  type: type === 'hls' ? 'm3u8' : undefined,
  ad: liveAds && {
    type: 'ssai',
    streamType: 'live',
    assetKey: liveAds.assetKey,
    adTagParameters: liveAds.params,
    fallbackUri: url,
  },
})

/** Holds what a player is told, for the view that plays it, and turns the view's reports into the kit's events. */
export class NativePlayer implements KitPlayer {
  readonly id: string

  private settings: Settings = { paused: true, muted: false, viewNumber: 0 }
  private view: VideoRef | null = null
  private events: PlayerEvents = {}
  private readonly followers = new Set<() => void>()
  private time = 0
  private duration = 0
  private isEndless = Promise.resolve(false)
  private tracks: SubtitleTrack[] = []
  private isReady = false
  private isBuffering = false
  private isInAd = false
  private hasFailed = false

  constructor(id: string = randomUUID()) {
    this.id = id
  }

  readonly getSettings = () => this.settings
  readonly follow = (follower: () => void) => {
    this.followers.add(follower)
    return () => {
      this.followers.delete(follower)
    }
  }

  /** For the view that is mounted. */
  readonly attach = (view: VideoRef | null) => {
    this.view = view
  }
  readonly listen = (events: PlayerEvents) => {
    this.events = events
  }

  private change(settings: Partial<Settings>) {
    this.settings = { ...this.settings, ...settings }
    this.followers.forEach((follower) => follower())
  }

  load(source: PlayerSource) {
    const isStream = source.type === 'hls'
    this.isEndless = isStream
      ? isLiveStream(localAddress(source.url)).catch(() => false)
      : Promise.resolve(false)
    const viewNumber = this.settings.viewNumber + Number(this.hasFailed)
    Object.assign(this, { time: 0, duration: 0, tracks: [], isReady: false, isInAd: false, hasFailed: false })
    this.change({ source: toNativeSource(source), paused: true, subtitle: undefined, viewNumber })
  }

  unload() {
    this.change({ source: undefined, paused: true })
    void keepAwake.stop(this.id)
  }

  play() {
    if (!this.settings.paused) return
    this.change({ paused: false })
    void keepAwake.start(this.id)
    this.events.onPlay?.({ time: this.time })
  }

  pause() {
    if (this.settings.paused) return
    this.change({ paused: true })
    void keepAwake.stop(this.id)
    this.events.onPaused?.({ time: this.time })
  }

  seek = (seconds: number) => this.view?.seek(seconds)
  mute = () => this.setMuted(true)
  unmute = () => this.setMuted(false)

  private setMuted(muted: boolean) {
    this.change({ muted })
    if (muted) this.events.onMuted?.()
  }

  scheduleAd(adTagUrl: string) {
    const { source } = this.settings
    if (source) this.change({ source: { ...source, ad: { type: 'csai', adTagUrl } } })
  }

  isLive = async () => (await this.isEndless) || this.duration === Infinity
  getDuration = async () => ((await this.isEndless) ? Infinity : this.duration)
  getCurrentTime = async () => this.time
  getSubtitles = async () => this.tracks

  setSubtitle(identifier?: string) {
    const trackOf = (wanted?: string) => this.tracks.find((track) => track.identifier === wanted)
    const oldTrack = trackOf(this.settings.subtitle)
    this.change({ subtitle: identifier })
    this.events.onSubtitleChanged?.({ oldTrack, newTrack: trackOf(identifier) })
  }

  destroy() {
    this.unload()
    this.followers.clear()
  }

  /** For the phone's view. */
  readonly reports = {
    onLoad: ({ duration, textTracks }) => {
      // A live stream has no end of its own.
      this.duration = duration > 0 ? duration : Infinity
      this.tracks = textTracks.map(({ index, title, language }) => ({
        identifier: String(index),
        label: title,
        language,
      }))
      // An ad that is scheduled loads the source once more.
      if (this.isReady) return
      this.isReady = true
      this.events.onReady?.()
    },
    onProgress: ({ currentTime }) => {
      if (this.isInAd) return
      this.time = currentTime
      this.events.onTimeChanged?.({ currentTime })
    },
    onBuffer: ({ isBuffering }) => {
      this.isBuffering = isBuffering
    },
    onPlaybackRateChange: ({ playbackRate }) => {
      if (playbackRate > 0) {
        // The view's own button.
        this.play()
        if (!this.isInAd) this.events.onPlaying?.({ time: this.time })
        return
      }
      setTimeout(() => {
        if (!this.isBuffering && !this.isInAd && this.isReady) this.pause()
      }, PAUSE_IS_SURE_AFTER_MS)
    },
    onSeek: () => this.events.onSeeked?.(),
    onEnd: () => {
      this.change({ paused: true })
      void keepAwake.stop(this.id)
      this.events.onPlaybackFinished?.()
    },
    onError: ({ error }) => {
      this.hasFailed = true
      this.events.onError?.({ message: error.errorString ?? 'The source cannot be played' })
    },
    onReceiveAdEvent: ({ event, data }) => {
      if (event === AdEvent.STARTED) {
        this.isInAd = true
        this.events.onAdStarted?.()
      } else if (event === AdEvent.COMPLETED || event === AdEvent.SKIPPED) {
        this.isInAd = false
        if (event === AdEvent.COMPLETED) this.events.onAdFinished?.()
        else this.events.onAdSkipped?.()
      } else if (event === AdEvent.ERROR) {
        this.isInAd = false
        this.events.onAdError?.({ message: String((data as { message?: string } | undefined)?.message) })
      }
    },
  } satisfies Partial<ReactVideoProps>
}
