/*
 * Plays a video in the browser and shows ads in a second video element on top of it. `shouldPlay`
 * holds whether playback is wanted, `isReady` whether the metadata has arrived, and `detach`
 * doubles as the mark that a source is loaded. Commands and element events change these fields,
 * and `run` then decides which element plays, so nothing starts before `load` and the metadata.
 * `emitChange` discards the cached controls state and notifies the watchers, so the next
 * `getState` reads it afresh.
 */
import { createEvent } from '@/lib/createEvent'
import { appState } from '../appState'
import { keepAwake } from '../keepAwake'
import { simulator } from '../simulator.web'
import { attachSource } from './attachSource.web'
import { createVideo } from './createVideo.web'
import { MAX_AD_STALL_MS, MAX_STALL_MS, StallTimer } from './StallTimer'
import type { Player, PlayerEvents, PlayerSource, SubtitleTrack } from './types'
import { VideoAd, type AdEnd } from './VideoAd.web'

export type ControlsState = {
  isPlaying: boolean
  /** The video should play, but has not started yet or has stalled. */
  isWaiting: boolean
  isMuted: boolean
  time: number
  /** Length in seconds, or 0 until the length is known. */
  duration: number
  adSecondsLeft?: number
  subtitles: SubtitleTrack[]
  subtitle?: string
}

const identify = ({ label, language }: TextTrack, at: number): SubtitleTrack => ({
  identifier: String(at),
  label,
  language: language || undefined,
})

/** Browser implementation of the player: a video element, with a second one above it for the ad. */
export class MediaPlayer implements Player {
  readonly stage = document.createElement('div')
  private readonly video = createVideo()
  private readonly changed = createEvent()
  private readonly stopWatchingApp: () => void
  private events: PlayerEvents = {}
  private state?: ControlsState
  private detach?: () => void
  private ad?: VideoAd
  private adTag?: string
  private isReady = false
  private shouldPlay = false
  private readonly stallTimer = new StallTimer(() => this.handleStall())

  constructor(readonly id: string) {
    const { video } = this
    this.stage.append(video)
    video.preload = 'metadata'
    video.onloadedmetadata = () => this.handleReady()
    video.onplaying = () => this.events.onPlaying?.({ time: video.currentTime })
    video.onpause = () => this.handlePause(video)
    video.onended = () => this.finish()
    video.ontimeupdate = () => {
      if (this.isReady && !this.ad) this.events.onTimeChanged?.({ currentTime: video.currentTime })
    }
    video.onseeked = () => this.events.onSeeked?.()
    video.onerror = () => this.fail(video.error?.message ?? '')
    video.textTracks.onchange = () => this.emitChange()
    // Downloading counts as progress too, so a video that is still filling its buffer isn't taken
    // for stalled. During an ad, only the ad's own events restart the timer.
    for (const sign of ['progress', 'timeupdate'])
      video.addEventListener(sign, () => {
        if (!this.ad) this.handleProgress()
      })
    for (const change of ['timeupdate', 'playing', 'waiting', 'seeking', 'volumechange', 'durationchange'])
      video.addEventListener(change, () => this.emitChange())
    this.stopWatchingApp = appState.onChange((state) => state === 'background' && this.pause())
  }

  load(source: PlayerSource) {
    this.unload()
    if (source.liveAds) simulator.record('liveAds', source.liveAds)
    this.detach = attachSource(this.video, source, (message) => this.fail(message))
    // Runs even though nothing plays yet, so a source that never delivers its metadata ends in
    // `onError`. It must come after `unload`, which stops the timer.
    this.stallTimer.restart(MAX_STALL_MS)
    this.emitChange()
  }

  unload() {
    this.markPaused()
    this.ad?.remove()
    this.detach?.()
    this.detach = this.ad = this.adTag = undefined
    this.isReady = false
    this.emitChange()
  }

  play() {
    if (this.shouldPlay || !this.detach) return
    // Read before `seek`, because seeking back makes `ended` false.
    const isReplay = this.video.ended
    if (isReplay) this.seek(0)
    this.shouldPlay = true
    void keepAwake.start(this.id)
    this.handleProgress()
    this.events.onPlay?.({ time: this.video.currentTime, isReplay })
    this.run()
  }

  pause() {
    if (!this.shouldPlay) return
    // Clear `shouldPlay` before pausing the elements. Their pause events arrive later, and `pause`
    // then returns without a second `onPaused`.
    this.markPaused()
    this.video.pause()
    this.ad?.video.pause()
    this.events.onPaused?.({ time: this.video.currentTime })
    this.emitChange()
  }

  seek(seconds: number) {
    this.video.currentTime = seconds
    this.emitChange()
  }

  mute = () => this.setMuted(true)
  unmute = () => this.setMuted(false)

  /**
   * Interrupts a playing video at once. Otherwise the tag waits for `play`, for the metadata or
   * for the end of the current ad, and a later tag replaces a waiting one.
   */
  scheduleAd(tag: string) {
    this.adTag = tag
    this.run()
  }

  skipAd = () => this.ad?.end('onAdSkipped')

  isLive = async () => this.video.duration === Infinity
  getDuration = async () => this.video.duration || 0
  getCurrentTime = async () => this.video.currentTime
  getSubtitles = async () => Array.from(this.video.textTracks, identify)

  setSubtitle(identifier?: string) {
    // Identifiers are positions in the track list: '1' shows the second track and disables the
    // rest, and `undefined` disables all.
    Array.from(this.video.textTracks).forEach((track, at) => {
      track.mode = String(at) === identifier ? 'showing' : 'disabled'
    })
  }

  /** Called when the reader selects subtitles in the controls. */
  chooseSubtitle(identifier?: string) {
    this.setSubtitle(identifier)
    const tracks = Array.from(this.video.textTracks, identify)
    this.events.onSubtitleChosen?.(tracks.find((track) => track.identifier === identifier))
  }

  destroy() {
    this.unload()
    this.stopWatchingApp()
  }

  listen(events: PlayerEvents) {
    this.events = events
  }

  readonly watch = this.changed.listen

  getState = (): ControlsState => (this.state ??= this.readState())

  private readState(): ControlsState {
    const { video, ad } = this
    // While an ad is shown, the video below it is paused, so waiting is judged by the ad's
    // element.
    const shown = ad?.video ?? video
    const subtitle = Array.from(video.textTracks).findIndex(({ mode }) => mode === 'showing')
    // The remaining ad time is rounded up: an ad of 15 seconds that is 3.2 seconds in gives 12.
    return {
      isPlaying: this.shouldPlay,
      isWaiting: this.shouldPlay && (shown.paused || shown.seeking || shown.readyState < 3),
      isMuted: video.muted,
      time: video.currentTime,
      duration: video.duration || 0,
      adSecondsLeft: ad && Math.ceil((ad.video.duration || 0) - ad.video.currentTime),
      subtitles: Array.from(video.textTracks, identify),
      subtitle: subtitle < 0 ? undefined : String(subtitle),
    }
  }

  private emitChange() {
    this.state = undefined
    this.changed.emit()
  }

  private handleReady() {
    if (this.isReady || !this.detach) return
    this.isReady = true
    this.stallTimer.end()
    this.handleProgress()
    // A listener may call `scheduleAd` here. Since `isReady` is already set and `run` comes later,
    // the ad then goes before the video.
    this.events.onReady?.()
    this.run()
    this.emitChange()
  }

  /**
   * Picks the element to start: a scheduled ad comes first, then an ad that has loaded, and
   * without an ad the video. While an ad is still loading, neither element is started.
   */
  private run() {
    if (this.shouldPlay && this.isReady) {
      if (this.adTag && !this.ad) this.startAd(this.adTag)
      else if (!this.ad) this.start(this.video)
      else if (this.ad.isLoaded) this.start(this.ad.video)
    }
    this.emitChange()
  }

  private start(video: HTMLVideoElement) {
    // Browsers refuse to play sound before the reader has touched the web page. If this happens, pause the player.
    video.play().catch((error: DOMException) => {
      if (error.name === 'NotAllowedError' && video.paused) this.pause()
    })
  }

  private startAd(tag: string) {
    this.adTag = undefined
    // The pause event arrives after `this.ad` is set, so `handlePause` sees that the video is
    // covered and doesn't pause the player.
    this.video.pause()
    const ad = new VideoAd(
      tag,
      () => this.run(),
      (end) => this.endAd(end),
    )
    this.ad = ad
    ad.video.muted = this.video.muted
    // Resuming a paused ad fires `play` again, so the handler removes itself to report the start
    // only once.
    ad.video.onplay = () => {
      ad.video.onplay = null
      this.events.onAdStarted?.()
    }
    ad.video.onpause = () => this.handlePause(ad.video)
    ad.video.onplaying = ad.video.ontimeupdate = () => {
      this.handleProgress()
      this.emitChange()
    }
    this.stage.append(ad.video)
    this.handleProgress()
  }

  private endAd(end: AdEnd) {
    this.ad = undefined
    if (end === 'onAdError') this.events.onAdError?.({ message: 'There is no ad' })
    else this.events[end]?.()
    this.handleProgress()
    this.run()
  }

  private setMuted(isMuted: boolean) {
    if (this.video.muted === isMuted) return
    this.video.muted = isMuted
    if (this.ad) this.ad.video.muted = isMuted
    if (isMuted) this.events.onMuted?.()
  }

  /** Pauses the player if the system or the reader's headphones have paused the video element. */
  private handlePause(video: HTMLVideoElement) {
    const isShown = video === (this.ad?.video ?? this.video)
    // An element also fires `pause` just before `ended`. Without the `ended` check, a finished
    // video would first be reported as paused.
    if (isShown && video.paused && !video.ended) this.pause()
  }

  private finish() {
    this.markPaused()
    this.events.onPlaybackFinished?.()
    this.emitChange()
  }

  private handleProgress() {
    if (this.shouldPlay) this.stallTimer.restart(this.ad ? MAX_AD_STALL_MS : MAX_STALL_MS)
  }

  private handleStall() {
    if (this.ad) this.ad.end('onAdError')
    else this.fail('Nothing comes any more')
  }

  /**
   * `detach` is cleared on the first error, so further errors of the same source are ignored, and
   * so is `play` until the next `load`.
   */
  private fail(message: string) {
    if (!this.detach) return
    this.markPaused()
    this.ad?.remove()
    this.detach()
    this.ad = this.detach = undefined
    this.isReady = false
    this.events.onError?.({ message })
    this.emitChange()
  }

  /**
   * Sends no player event, because the callers differ: `pause` reports a pause, `finish` the end,
   * `fail` an error and `unload` nothing.
   */
  private markPaused() {
    this.shouldPlay = false
    this.stallTimer.end()
    void keepAwake.stop(this.id)
  }
}
