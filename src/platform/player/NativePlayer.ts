import { AdEvent, type ReactVideoProps, type ReactVideoSource, type VideoRef } from 'react-native-video'
import { appState } from '../appState'
import { randomUUID } from '../crypto'
import { keepAwake } from '../keepAwake'
import { networkAddress } from '../networkAddress'
import { isLiveStream } from './isLiveStream'
import { LONGEST_AD_STALL_MS, LONGEST_STALL_MS, Patience } from './Patience'
import type { Player, PlayerEvents, PlayerSource, SubtitleTrack } from './types'

/** What the phone's view is told to show. */
type Settings = {
  source?: ReactVideoSource
  paused: boolean
  muted: boolean
  subtitle?: SubtitleTrack
  /**
   * With each new number the film gets a new view. A view that played another film before would show that film's
   * interrupted ad, couldn't load again what failed, and after an end would not pause for a call or an alarm.
   */
  viewNumber: number
}

/** A wait for data also looks like a pause at first, and a report can cross a command. */
const SURE_AFTER_MS = 150

/** A view that was told to play says at once that it does, or that it waits for data. */
const LONGEST_SILENCE_MS = 2000

const BEHIND_LIVE_WINDOW = '21002'

/** Of several reports in a row only the last one arrives: the first and last of an ad may be missing. */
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
  uri: networkAddress(url),
  type: type === 'hls' ? 'm3u8' : undefined,
  ad: liveAds && {
    type: 'ssai',
    streamType: 'live',
    assetKey: liveAds.assetKey,
    // The stream's address takes them all as the query of this one parameter.
    adTagParameters: { adTagParameters: `?${new URLSearchParams(liveAds.params)}` },
    fallbackUri: networkAddress(url),
  },
})

/** Holds what a player is told, for the view that plays it, and turns the view's reports into the player's events. */
export class NativePlayer implements Player {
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
  private ad: 'none' | 'due' | 'running' = 'none'
  private isFullscreen = false
  /** Another app has taken the sound. */
  private hasLostSound = false
  private hasEnded = false
  private doubt?: ReturnType<typeof setTimeout>
  private readonly patience = new Patience(() => this.giveUp('Nothing comes any more'))
  private readonly stopWatchingApp: () => void

  constructor(id: string = randomUUID()) {
    this.id = id
    this.stopWatchingApp = appState.onChange((state) => state === 'background' && this.pause())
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
    // One that goes would leave its full screen behind, a black layer above the app.
    if (!view) this.tellView('dismissFullscreenPlayer')
    this.view = view
  }
  readonly listen = (events: PlayerEvents, isFullscreen = false) => {
    this.events = events
    this.isFullscreen = isFullscreen
  }

  private change(settings: Partial<Settings>) {
    this.settings = { ...this.settings, ...settings }
    this.followers.forEach((follower) => follower())
  }

  load(source: PlayerSource) {
    const isStream = source.type === 'hls'
    this.isEndless = isStream ? isLiveStream(source.url).catch(() => false) : Promise.resolve(false)
    // In full screen, the app would show for a moment between two views.
    const keepsView = this.isFullscreen && this.hasEnded && !source.liveAds
    const viewNumber = this.settings.viewNumber + Number(!keepsView)
    this.rest()
    this.patience.renew(LONGEST_STALL_MS)
    Object.assign(this, { time: 0, duration: 0, tracks: [], ad: 'none' })
    this.isReady = this.hasEnded = false
    this.change({ source: toNativeSource(source), subtitle: undefined, viewNumber })
  }

  /** The same source once more, without ads. */
  private loadAnew(startAt = 0) {
    const { source, viewNumber } = this.settings
    const startPosition = startAt * 1000
    this.ad = 'none'
    // A new view begins by loading: what the last one still tells is no pause.
    this.isBuffering = true
    this.change({ source: { ...source, ad: undefined, startPosition }, viewNumber: viewNumber + 1 })
  }

  unload() {
    this.change({ source: undefined })
    this.rest()
  }

  play() {
    if (!this.settings.paused) return
    if (this.hasEnded) this.seek(0)
    this.change({ paused: false })
    this.tellView('resume')
    this.hasLostSound = false
    this.noteLife()
    void keepAwake.start(this.id)
    // During a call the system refuses the sound, of which the view tells nothing.
    this.doubtFor(LONGEST_SILENCE_MS, () => this.interrupt())
    this.events.onPlay?.({ time: this.time })
  }

  pause() {
    // The view's own button may just have started it, of which it tells late.
    clearTimeout(this.doubt)
    this.tellView('pause')
    if (this.settings.paused) return
    this.rest()
    this.events.onPaused?.({ time: this.time })
  }

  private interrupt() {
    if (this.settings.paused) return
    this.pause()
    this.events.onInterrupted?.()
  }

  /** Does it after a while, unless something else is told before. */
  private doubtFor(duration: number, act: () => void) {
    clearTimeout(this.doubt)
    this.doubt = setTimeout(act, duration)
  }

  /** In the background a view gets no properties: back in front, it would play until they came. */
  private tellView(command: 'pause' | 'resume' | 'dismissFullscreenPlayer') {
    try {
      this.view?.[command]()
    } catch {
      // It is just going.
    }
  }

  private rest() {
    this.change({ paused: true })
    clearTimeout(this.doubt)
    this.patience.end()
    void keepAwake.stop(this.id)
  }

  private noteLife() {
    if (!this.settings.paused)
      this.patience.renew(this.ad === 'running' ? LONGEST_AD_STALL_MS : LONGEST_STALL_MS)
  }

  /**
   * An ad that is due or runs is to blame, or the server that puts ads into a stream: some networks block it. Both
   * are left out; else the source is lost.
   */
  private giveUp(message: string) {
    if (this.ad === 'none' && this.settings.source?.ad?.type !== 'ssai') {
      this.rest()
      this.events.onError?.({ message })
      return
    }
    this.loadAnew()
    if (this.isReady) this.noteLife()
    else this.patience.renew(LONGEST_STALL_MS)
    this.loseAd(message)
  }

  private loseAd(message: string) {
    this.ad = 'none'
    this.events.onAdError?.({ message })
  }

  seek = (seconds: number) => {
    this.time = seconds
    if (!this.hasEnded) return this.view?.seek(seconds)
    this.hasEnded = false
    this.loadAnew(seconds)
    // A view that begins there tells of no jump.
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
    // A view plays one kind of ads: a stream that brings its own keeps them.
    if (!source || source.ad?.type === 'ssai') return
    this.ad = 'due'
    this.change({ source: { ...source, ad: { type: 'csai', adTagUrl: networkAddress(adTagUrl) } } })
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
      // With an ad the source loads once more; the view tells so only when the video itself can run.
      if (this.isReady) {
        if (this.ad === 'due') this.loseAd('There is no ad')
        return
      }
      this.isReady = true
      this.patience.end()
      this.events.onReady?.()
    },
    onProgress: ({ currentTime }) => {
      this.noteLife()
      if (this.ad !== 'none' || !this.isReady) return
      this.time = currentTime
      this.events.onTimeChanged?.({ currentTime })
    },
    onBuffer: ({ isBuffering }) => {
      this.isBuffering = isBuffering
    },
    onPlaybackStateChanged: ({ isPlaying }) => {
      clearTimeout(this.doubt)
      if (!isPlaying) return
      const goOn = () => {
        this.play()
        clearTimeout(this.doubt)
        if (this.ad !== 'running') this.events.onPlaying?.({ time: this.time })
      }
      if (!this.settings.paused) return goOn()
      // The view's own button, if it stays so.
      this.doubtFor(SURE_AFTER_MS, () => {
        // It does not ask for the sound, as a view does that has to resume.
        if (this.hasLostSound) this.tellView('pause')
        goOn()
      })
    },
    // Also tells of another speed, be the video paused.
    onPlaybackRateChange: ({ playbackRate }) => {
      if (playbackRate > 0) return
      this.doubtFor(SURE_AFTER_MS, () => {
        if (this.isBuffering) return
        // A view that gets ready keeps the screen on, also for a paused video, until it is told once more.
        if (this.settings.paused) this.tellView('pause')
        else if (this.ad !== 'running' && this.isReady) this.interrupt()
      })
    },
    // The headphones have come off.
    onAudioBecomingNoisy: () => this.interrupt(),
    // A call, another app, or another player of this one.
    onAudioFocusChanged: ({ hasAudioFocus }) => {
      this.hasLostSound = !hasAudioFocus
      if (!hasAudioFocus) this.interrupt()
    },
    // Also with the view's own bar, and from the end.
    onSeek: ({ seekTime }) => {
      this.hasEnded = false
      this.time = seekTime
      this.events.onSeeked?.()
    },
    onEnd: () => {
      // A view that goes on with another film tells the end of the last one again.
      if (!this.isReady) return
      this.rest()
      this.hasEnded = true
      this.events.onPlaybackFinished?.()
    },
    onError: ({ error }) => {
      // The view returns to what is on air by itself.
      if (error.errorCode === BEHIND_LIVE_WINDOW) return
      this.giveUp(error.errorString ?? 'The source cannot be played')
    },
    onTextTrackDataChanged: () => {
      const [track, ...others] = this.tracks
      // Switched on with the view's own button, which tells nothing itself, nor which one of several it is.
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
        this.loseAd(String((data as { message?: string } | undefined)?.message))
      }
    },
  } satisfies Partial<ReactVideoProps>
}
