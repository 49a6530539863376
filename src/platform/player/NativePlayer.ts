import { AdEvent, type ReactVideoProps, type ReactVideoSource, type VideoRef } from 'react-native-video'
import { appState } from '../appState'
import { randomUUID } from '../crypto'
import { keepAwake } from '../keepAwake'
import { toNetworkUrl } from '../networkUrl'
import { isLiveStream } from './isLiveStream'
import { MAX_AD_STALL_MS, MAX_STALL_MS, StallTimer } from './StallTimer'
import type { Player, PlayerEvents, PlayerSource, SubtitleTrack } from './types'

/** Props of the native video view. */
type Settings = {
  source?: ReactVideoSource
  paused: boolean
  muted: boolean
  subtitle?: SubtitleTrack
  /**
   * Each new number creates a new native view. A reused view would show the interrupted ad of the previous video,
   * couldn't reload a failed source, and wouldn't pause for a call or an alarm once a video has ended.
   */
  viewNumber: number
}

/**
 * Delay before the player reacts when the native view stops playing, or starts while the player counts as paused.
 * Without the delay, buffering would count as a pause, and a late event could undo the latest command.
 */
const REPORT_DELAY_MS = 150

/** After `play`, the view soon reports that it plays or buffers. Without a report in this time, `play` has failed. */
const PLAY_TIMEOUT_MS = 2000

const BEHIND_LIVE_WINDOW = '21002'

/**
 * Events that mean that an ad is running, or that it is over. Listening for a single event is not enough: if the native
 * view sends several in a row, only the last one arrives.
 */
const AD_RUNS = new Set<unknown>([AdEvent.STARTED, AdEvent.AD_PROGRESS])
const AD_IS_OVER = new Set<unknown>([
  AdEvent.COMPLETED,
  AdEvent.SKIPPED,
  AdEvent.CONTENT_RESUME_REQUESTED,
  AdEvent.ALL_ADS_COMPLETED,
  AdEvent.AD_BREAK_ENDED,
  AdEvent.AD_PERIOD_ENDED,
])

const toNativeSource = ({ url, type, liveAds }: PlayerSource): ReactVideoSource => ({
  uri: toNetworkUrl(url),
  type: type === 'hls' ? 'm3u8' : undefined,
  ad: liveAds && {
    type: 'ssai',
    streamType: 'live',
    assetKey: liveAds.assetKey,
    // The native player expects a single parameter, `adTagParameters`, with all parameters as a query string.
    adTagParameters: { adTagParameters: `?${new URLSearchParams(liveAds.params)}` },
    fallbackUri: toNetworkUrl(url),
  },
})

/** Stores the props of the native video view, and converts the view's events to player events. */
export class NativePlayer implements Player {
  readonly id: string

  private settings: Settings = { paused: true, muted: false, viewNumber: 0 }
  private view: VideoRef | null = null
  private events: PlayerEvents = {}
  private readonly listeners = new Set<() => void>()
  private time = 0
  private duration = 0
  private isEndless = Promise.resolve(false)
  private tracks: SubtitleTrack[] = []
  private isReady = false
  private isBuffering = false
  private ad: 'none' | 'due' | 'running' = 'none'
  private isFullscreen = false
  /** Whether another app, or another player of this app, has taken the audio focus. */
  private hasLostAudioFocus = false
  private hasEnded = false
  private pendingAction?: ReturnType<typeof setTimeout>
  private readonly stallTimer = new StallTimer(() => this.handleFailure('Nothing comes any more'))
  private readonly stopWatchingApp: () => void

  constructor(id: string = randomUUID()) {
    this.id = id
    this.stopWatchingApp = appState.onChange((state) => state === 'background' && this.pause())
  }

  readonly getSettings = () => this.settings
  readonly subscribe = (follower: () => void) => {
    this.listeners.add(follower)
    return () => {
      this.listeners.delete(follower)
    }
  }

  /** `ref` callback for the native view. */
  readonly attach = (view: VideoRef | null) => {
    // A view that unmounts in full screen would leave a black layer above the app.
    if (!view) this.callView('dismissFullscreenPlayer')
    this.view = view
  }
  readonly listen = (events: PlayerEvents, isFullscreen = false) => {
    this.events = events
    this.isFullscreen = isFullscreen
  }

  private change(settings: Partial<Settings>) {
    this.settings = { ...this.settings, ...settings }
    this.listeners.forEach((follower) => follower())
  }

  load(source: PlayerSource) {
    const isStream = source.type === 'hls'
    this.isEndless = isStream ? isLiveStream(source.url).catch(() => false) : Promise.resolve(false)
    // In full screen, play the next video in the same view. A new view would show the app behind it for a moment.
    const keepsView = this.isFullscreen && this.hasEnded && !source.liveAds
    const viewNumber = this.settings.viewNumber + Number(!keepsView)
    this.markPaused()
    this.stallTimer.restart(MAX_STALL_MS)
    Object.assign(this, { time: 0, duration: 0, tracks: [], ad: 'none' })
    this.isReady = this.hasEnded = false
    this.change({ source: toNativeSource(source), subtitle: undefined, viewNumber })
  }

  /** Reloads the current source without ads, in a new view. */
  private reload(startAt = 0) {
    const { source, viewNumber } = this.settings
    const startPosition = startAt * 1000
    this.ad = 'none'
    // Without `isBuffering`, a late event of the old view would count as a pause.
    this.isBuffering = true
    this.change({ source: { ...source, ad: undefined, startPosition }, viewNumber: viewNumber + 1 })
  }

  unload() {
    this.change({ source: undefined })
    this.markPaused()
  }

  play(isReplay = this.hasEnded) {
    if (!this.settings.paused) return
    if (this.hasEnded) this.seek(0)
    this.change({ paused: false })
    this.callView('resume')
    this.hasLostAudioFocus = false
    this.handleProgress()
    void keepAwake.start(this.id)
    // During a call, Android refuses the audio focus, and the view doesn't report this. So pause if the video hasn't
    // started after this delay.
    this.actLater(PLAY_TIMEOUT_MS, () => this.interrupt())
    this.events.onPlay?.({ time: this.time, isReplay })
  }

  pause() {
    // Pause the view even if the player counts as paused. The reader may have just pressed the view's own play button,
    // and the view reports that with a delay.
    clearTimeout(this.pendingAction)
    this.callView('pause')
    if (this.settings.paused) return
    this.markPaused()
    this.events.onPaused?.({ time: this.time })
  }

  private interrupt() {
    if (this.settings.paused) return
    this.pause()
    this.events.onInterrupted?.()
  }

  /** Calls `act` after `duration` milliseconds, unless an event of the view or a new command comes first. */
  private actLater(duration: number, act: () => void) {
    clearTimeout(this.pendingAction)
    this.pendingAction = setTimeout(act, duration)
  }

  /**
   * Calls a method of the native view, because prop updates don't reach a view in the background. A paused video would
   * otherwise play briefly when the app returns.
   */
  private callView(command: 'pause' | 'resume' | 'dismissFullscreenPlayer') {
    try {
      this.view?.[command]()
    } catch {
      // Ignore the error of a view that is being unmounted.
    }
  }

  private markPaused() {
    this.change({ paused: true })
    clearTimeout(this.pendingAction)
    this.stallTimer.end()
    void keepAwake.stop(this.id)
  }

  private handleProgress() {
    if (!this.settings.paused) this.stallTimer.restart(this.ad === 'running' ? MAX_AD_STALL_MS : MAX_STALL_MS)
  }

  /**
   * Reloads the source without ads if an ad is scheduled or running. Does the same for a stream with ads that a server
   * inserts, because some networks block that server. Otherwise, reports an error.
   */
  private handleFailure(message: string) {
    if (this.ad === 'none' && this.settings.source?.ad?.type !== 'ssai') {
      this.markPaused()
      this.events.onError?.({ message })
      return
    }
    this.reload()
    if (this.isReady) this.handleProgress()
    else this.stallTimer.restart(MAX_STALL_MS)
    this.handleAdError(message)
  }

  private handleAdError(message: string) {
    this.ad = 'none'
    this.events.onAdError?.({ message })
  }

  seek = (seconds: number) => {
    this.time = seconds
    if (!this.hasEnded) return this.view?.seek(seconds)
    this.hasEnded = false
    this.reload(seconds)
    // The new view starts at this position, so it doesn't report a seek. Report the seek here.
    this.events.onSeeked?.()
  }

  mute = () => this.setMuted(true)
  unmute = () => this.setMuted(false)

  private setMuted(muted: boolean) {
    this.change({ muted })
    if (muted) this.events.onMuted?.()
  }

  scheduleAd(adTagUrl: string) {
    const { source } = this.settings
    // A view supports only one type of ads. If the server already inserts ads into the stream, add no other ads.
    if (!source || source.ad?.type === 'ssai') return
    this.ad = 'due'
    this.change({ source: { ...source, ad: { type: 'csai', adTagUrl: toNetworkUrl(adTagUrl) } } })
  }

  isLive = async () => (await this.isEndless) || this.duration === Infinity
  getDuration = async () => ((await this.isEndless) ? Infinity : this.duration)
  getCurrentTime = async () => this.time
  getSubtitles = async () => this.tracks

  setSubtitle(identifier?: string) {
    this.change({ subtitle: this.tracks.find((track) => track.identifier === identifier) })
  }

  destroy() {
    this.unload()
    this.stopWatchingApp()
    this.listeners.clear()
  }

  readonly viewHandlers = {
    onLoad: ({ duration, textTracks }) => {
      // A source without a duration is a live stream.
      this.duration = duration > 0 ? duration : Infinity
      this.tracks = textTracks.map(({ index, title, language }) => ({
        identifier: String(index),
        label: title,
        language,
      }))
      // `scheduleAd` loads the source a second time. If this load ends before an ad starts, there is no ad.
      if (this.isReady) {
        if (this.ad === 'due') this.handleAdError('There is no ad')
        return
      }
      this.isReady = true
      this.stallTimer.end()
      this.events.onReady?.()
    },
    onProgress: ({ currentTime }) => {
      this.handleProgress()
      if (this.ad !== 'none' || !this.isReady) return
      this.time = currentTime
      this.events.onTimeChanged?.({ currentTime })
    },
    onBuffer: ({ isBuffering }) => {
      this.isBuffering = isBuffering
    },
    onPlaybackStateChanged: ({ isPlaying, isSeeking }) => {
      clearTimeout(this.pendingAction)
      if (!isPlaying) return
      const goOn = () => {
        // After the end, the view's own play button seeks back and plays at once, so the view is still seeking. A seek
        // with the seek bar has usually finished before the reader presses the button.
        this.play(isSeeking)
        clearTimeout(this.pendingAction)
        if (this.ad !== 'running') this.events.onPlaying?.({ time: this.time })
      }
      if (!this.settings.paused) return goOn()
      // The reader has probably pressed the view's own play button. Wait to see whether the view keeps playing.
      this.actLater(REPORT_DELAY_MS, () => {
        // To get the audio focus back, the view must be paused and resumed. `goOn` resumes it.
        if (this.hasLostAudioFocus) this.callView('pause')
        goOn()
      })
    },
    // Rate 0 means that the view has stopped playing. Other rates don't mean that it plays: the reader can also change
    // the playback speed while the video is paused.
    onPlaybackRateChange: ({ playbackRate }) => {
      if (playbackRate > 0) return
      this.actLater(REPORT_DELAY_MS, () => {
        if (this.isBuffering) return
        // After loading, the view keeps the screen on even if the video is paused. Calling `pause` ends this.
        if (this.settings.paused) this.callView('pause')
        else if (this.ad !== 'running' && this.isReady) this.interrupt()
      })
    },
    // Called when headphones are disconnected.
    onAudioBecomingNoisy: () => this.interrupt(),
    // The audio focus can go to a call, to another app, or to another player of this app.
    onAudioFocusChanged: ({ hasAudioFocus }) => {
      this.hasLostAudioFocus = !hasAudioFocus
      if (!hasAudioFocus) this.interrupt()
    },
    // Also called when the reader uses the view's own seek bar, which works even after the video has ended.
    onSeek: ({ seekTime }) => {
      this.hasEnded = false
      this.time = seekTime
      this.events.onSeeked?.()
    },
    onEnd: () => {
      // A view that is reused for the next video repeats the `onEnd` event of the previous video. Ignore it.
      if (!this.isReady) return
      this.markPaused()
      this.hasEnded = true
      this.events.onPlaybackFinished?.()
    },
    onError: ({ error }) => {
      // The view has fallen too far behind a live stream. It returns to the live position by itself.
      if (error.errorCode === BEHIND_LIVE_WINDOW) return
      this.handleFailure(error.errorString ?? 'The source cannot be played')
    },
    onTextTrackDataChanged: () => {
      const [track, ...others] = this.tracks
      // The view's own subtitle button sends no event. If subtitles appear that the app has not selected, the reader
      // has pressed this button. With several tracks, the selected track is unknown.
      if (this.settings.subtitle || !track || others.length > 0) return
      this.change({ subtitle: track })
      this.events.onSubtitleChosen?.(track)
    },
    onReceiveAdEvent: ({ event, data }) => {
      const { ad } = this
      if (AD_RUNS.has(event) && ad !== 'running') {
        this.ad = 'running'
        this.events.onAdStarted?.()
      } else if (AD_IS_OVER.has(event) && ad === 'running') {
        this.ad = 'none'
        if (event === AdEvent.SKIPPED) this.events.onAdSkipped?.()
        else this.events.onAdFinished?.()
      } else if ((event === AdEvent.ERROR || AD_IS_OVER.has(event)) && ad !== 'none') {
        this.handleAdError(String((data as { message?: string } | undefined)?.message))
      }
    },
  } satisfies Partial<ReactVideoProps>
}
