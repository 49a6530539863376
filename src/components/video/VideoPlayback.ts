import { selectFfSkipBadAds } from '@/config'
import type { AppDispatch } from '@/data/store'
import { setActivePlayerId, setFocusedPlayerId, setFullscreenMode, type SubtitlesState } from '@/data/video'
import { ageOf, MAX_AGE_MS } from '@/lib/ageOf'
import { createEvent } from '@/lib/createEvent'
import { withTimeout } from '@/lib/withTimeout'
import { appState } from '@/platform/appState'
import { createPlayer, type PlayerSource } from '@/platform/player'
import { VideoAnalytics, type Video } from './VideoAnalytics'
import { VIDEO_PLAYERS } from './usePlayerTurn'
import { sourceTypeOf } from './useVideoSource'

const CONTENT_INFO_TIMEOUT_MS = 1000

/** After this pause, a live stream is unloaded. Otherwise it would keep downloading while it is paused. */
const MAX_LIVE_PAUSE_MS = 30_000

/** For this time after a failure, the video can start again by itself. Later, the sound would surprise the reader. */
const MAX_RETRY_DELAY_MS = 60_000

type Phase =
  /** The poster covers the player. */
  | 'covered'
  /** The poster covers the player, and the video starts as soon as it is ready. */
  | 'starting'
  /** The player is visible, with its controls. */
  | 'open'
  /** The video has failed, and an error message covers the player. */
  | 'failed'
  /** The video has ended, and another video is expected to follow. */
  | 'followed'
  /** The video has ended, and no other video follows. */
  | 'ended'

type PlaybackState = {
  phase: Phase
  isFullscreen: boolean
  /** The last URL that was given to the player. */
  loadedUrl?: string
}

/** Controls a player, its poster and the ad before the video. The next video reuses the same player. */
export class VideoPlayback {
  // Keep this listener above `createPlayer`, so that it logs the analytics before the player pauses in the background.
  // Otherwise the analytics would include a pause that the reader has not made.
  private readonly stopWatchingApp = appState.onChange((state) =>
    state === 'active' ? this.analytics.handleReturn() : this.reportAndPause(),
  )
  readonly player = createPlayer()
  readonly analytics: VideoAnalytics
  private state: PlaybackState = { phase: 'covered', isFullscreen: false }
  private readonly changed = createEvent()
  private source?: PlayerSource
  private video: Video = { url: '', title: '' }
  private adTagUrl = ''
  /** Value of `adTagUrl` when the source was loaded. */
  private loadedAdTagUrl = ''
  private isReady = false
  /** True after the player has lost or unloaded the source: the next start reloads the source. */
  mustReload = false
  /** True if a paused video has got a new source, which the player has not loaded yet: the next start loads it. */
  isOutdated = false
  /** Time of the first pause since the last start, even if the app has paused the player because the reader left. */
  private pausedAt?: number
  /** Time of the first failure since the video was started or has played. Failed retries don't change it. */
  private failedAt?: number
  /** Whether the video itself has started, not only its ad. */
  private hasVideoStarted = false
  private idleTimer?: ReturnType<typeof setTimeout>
  private isPlaying = false
  /** True between `start` and the player's play event. Other play events can come from the player's own controls. */
  private isStartRequested = false

  constructor(
    screenName: string,
    private readonly dispatch: AppDispatch,
  ) {
    this.analytics = new VideoAnalytics(this.player, screenName)
  }

  readonly watch = this.changed.listen

  getState = () => this.state

  /** While the player is paused, the next video doesn't start by itself. */
  get isPaused() {
    return this.pausedAt !== undefined
  }

  /**
   * Call this when the source has changed. With `autostart`, a new source starts by itself. So if the same video is
   * paused or has ended, its new source is not loaded until the next start.
   */
  setSource(source: PlayerSource | undefined, video: Video, autostart = false) {
    const isSameVideo = video.uuid !== undefined && video.uuid === this.video.uuid
    const isUnderWay = this.isPlaying || this.state.phase === 'starting' || this.state.phase === 'failed'
    const mustWait = autostart && isSameVideo && !isUnderWay
    if (!source || !this.source || !mustWait) return this.load(source, video)
    this.source = source
    this.video = video
    this.isOutdated = true
  }

  private load(source: PlayerSource | undefined, video: Video) {
    this.source = source
    this.video = video
    this.isReady = this.mustReload = this.isOutdated = this.hasVideoStarted = this.isPlaying = false
    clearTimeout(this.idleTimer)
    // If the previous video was about to start, keep the phase `starting`, so that the new video starts instead.
    if (!source || this.state.phase !== 'starting') this.change({ phase: 'covered' })
    if (!source) return this.player.unload()
    this.analytics.startViewing(video)
    this.change({ loadedUrl: source.url })
    this.player.load(source)
  }

  /** Updates the video for the next load, because its URL can have a new token. */
  setVideo(video: Video) {
    this.video = video
    if (this.source) Object.assign(this.source, { url: video.url, type: sourceTypeOf(video.url) })
  }

  /** Sets the URL of the ad before the video. Empty for no ad. */
  setAdTagUrl(url: string) {
    this.adTagUrl = url
  }

  /** Call this when the source has loaded. Schedules the ad before it starts the video, as the player requires. */
  async handleReady(subtitles: SubtitlesState) {
    const { source } = this
    await withTimeout(this.analytics.loadContentInfo(), CONTENT_INFO_TIMEOUT_MS).catch(() => {})
    if (source !== this.source) return
    this.isReady = true
    // A reloaded source continues at its previous position.
    if (this.analytics.position > 0) this.seek(this.analytics.position)
    else if (this.adTagUrl && !this.hasVideoStarted) this.player.scheduleAd(this.adTagUrl)
    this.loadedAdTagUrl = this.adTagUrl
    void this.showSubtitles(subtitles)
    if (this.state.phase === 'starting') this.start()
    else this.scheduleUnload()
  }

  start = () => {
    this.failedAt = undefined
    if (!this.source) return
    // After the end of a live stream, or a long pause, another broadcast may be on air.
    if (this.hasLiveStreamEnded || this.hasLiveStreamExpired || this.isOutdated)
      this.load({ ...this.source }, this.video)
    this.takeTurn()
    const hasStarted = this.isPlaying || this.analytics.isInAd || this.hasVideoStarted
    // The URL of the ad may have changed since the video was loaded. Reload the video to get the right ad.
    if (this.isReady && !hasStarted && this.adTagUrl !== this.loadedAdTagUrl) this.markUnloaded()
    this.change({ phase: this.isReady ? 'open' : 'starting' })
    if (this.mustReload) {
      this.change({ loadedUrl: this.source.url })
      this.player.load(this.source)
    }
    this.mustReload = false
    if (!this.isReady) return
    this.isStartRequested = true
    this.player.play()
  }

  /** Starts a failed video again when the network returns, unless the reader has left it. */
  retry = () => {
    const { failedAt = 0, isPaused } = this
    if (isPaused || ageOf(failedAt) > MAX_RETRY_DELAY_MS) return
    this.start()
    this.failedAt = failedAt
  }

  pause() {
    this.pausedAt ??= Date.now()
    this.player.pause()
    const { phase } = this.state
    // Android shows no player controls before and during an ad, so the reader needs the poster's play button.
    const hasControls = this.hasVideoStarted && !this.analytics.isInAd
    if (phase === 'starting' || (phase === 'open' && !hasControls)) this.showPoster()
  }

  setFullscreen(isFullscreen: boolean) {
    if (isFullscreen === this.state.isFullscreen) return
    this.change({ isFullscreen })
    this.dispatch(setFullscreenMode(isFullscreen))
    if (isFullscreen) this.analytics.count('content_fullscreens')
  }

  reportAndPause() {
    this.analytics.handleLeave()
    this.pause()
  }

  /** Call this when another screen covers the player. */
  leave() {
    this.setFullscreen(false)
    this.reportAndPause()
    // The video has ended, and no other video has started. Offer a replay when the reader returns.
    if (this.state.phase === 'followed') this.change({ phase: 'ended' })
  }

  destroy() {
    this.leave()
    clearTimeout(this.idleTimer)
    this.stopWatchingApp()
    this.player.destroy()
  }

  handlePlay(time: number, isReplay = false) {
    // The player's own Play button would play the earlier broadcast. `start` loads the current one.
    if (this.isOutdated || this.hasLiveStreamExpired) return this.start()
    if (isReplay && this.hasLiveStreamEnded) return this.start()
    if (!this.isStartRequested) this.takeTurn()
    this.isStartRequested = false
    this.isPlaying = true
    this.change({ phase: 'open' })
    this.analytics.trackPlay(time)
  }

  handleTime(time: number) {
    // Ignore the 0 that a reloaded video reports before it continues at its previous position.
    if (!this.isPlaying) return
    // Only a time update proves that the video has started: before an ad, Android can briefly report playback.
    this.hasVideoStarted = true
    this.failedAt = undefined
    this.analytics.trackTime(time)
  }

  handlePause(time: number) {
    this.isStartRequested = this.isPlaying = false
    this.pausedAt ??= Date.now()
    this.analytics.trackPause(time)
    this.scheduleUnload()
  }

  handleEnd(isFollowed: boolean) {
    this.isPlaying = false
    this.analytics.handleEnd()
    if (!isFollowed) this.setFullscreen(false)
    this.change({ phase: isFollowed ? 'followed' : 'ended' })
  }

  handleAdEnd() {
    this.analytics.trackAdEnd(true)
    this.seek(this.analytics.position)
  }

  handleAdError() {
    this.analytics.trackAdEnd(false)
    if (!selectFfSkipBadAds() || !this.isPlaying) return
    this.analytics.count('content_ad_errors')
    this.seek(0)
    this.player.play()
  }

  /**
   * Returns false if the video had loaded but was not playing. Android can unload such a video to free memory, which is
   * no failure.
   */
  handleError(): boolean {
    const isFailure = this.isPlaying || !this.isReady
    const isSeen = this.state.phase !== 'covered'
    this.markUnloaded()
    this.showPoster()
    if (isFailure && isSeen) {
      this.failedAt ??= Date.now()
      this.change({ phase: 'failed' })
    }
    return isFailure
  }

  /** Applies the reader's subtitle setting. If the video lacks the selected language, uses its first subtitles. */
  async showSubtitles({ enabled, language }: SubtitlesState) {
    if (!this.isReady) return
    const tracks = await this.player.getSubtitles()
    const track = tracks.find((one) => one.language === language) ?? tracks[0]
    this.player.setSubtitle(enabled ? track?.identifier : undefined)
  }

  private get hasLiveStreamEnded() {
    const { phase } = this.state
    return this.analytics.isLive && (phase === 'followed' || phase === 'ended')
  }

  /**
   * True if the live stream was paused for long, also if it has been unloaded since then. False if the stream has ended,
   * or has just replaced a paused one.
   */
  private get hasLiveStreamExpired() {
    if (!this.analytics.isLive || this.pausedAt === undefined) return false
    return (this.state.phase === 'open' || this.mustReload) && ageOf(this.pausedAt) > MAX_AGE_MS
  }

  /** Unloads a live stream after a long pause. The poster's play button reloads the stream at the live position. */
  private scheduleUnload() {
    clearTimeout(this.idleTimer)
    // Don't unload a stream that is already playing. In full screen, the reader can press the player's own Play button
    // while the stream is still being prepared.
    if (!this.analytics.isLive || this.isPlaying) return
    this.idleTimer = setTimeout(() => {
      if (this.state.isFullscreen) return this.scheduleUnload()
      this.player.unload()
      this.markUnloaded()
      this.showPoster()
    }, MAX_LIVE_PAUSE_MS)
  }

  /** Makes the next start reload the source. */
  private markUnloaded() {
    this.isReady = this.isPlaying = this.analytics.isInAd = false
    this.mustReload = true
    // Replace the source with a copy. A call of `handleReady` that is still running notices this, and stops.
    this.source &&= { ...this.source }
  }

  /** Shows the poster with its play button. Leaves full screen, where the poster would not be visible. */
  private showPoster() {
    this.setFullscreen(false)
    this.change({ phase: 'covered' })
  }

  private takeTurn() {
    this.pausedAt = undefined
    clearTimeout(this.idleTimer)
    this.dispatch(setActivePlayerId(VIDEO_PLAYERS))
    this.dispatch(setFocusedPlayerId(this.player.id))
  }

  /** Does nothing for a live stream, which stays at the live position. */
  private seek(time: number) {
    if (!this.analytics.isLive) this.player.seek(time)
  }

  private change(state: Partial<PlaybackState>) {
    this.state = { ...this.state, ...state }
    this.changed.emit()
  }
}
