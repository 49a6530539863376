import { selectFfSkipBadAds } from '@/config'
import type { AppDispatch } from '@/data/store'
import { setActivePlayerId, setFocusedPlayerId, setFullscreenMode, type SubtitlesState } from '@/data/video'
import { createEvent } from '@/lib/createEvent'
import { inTime } from '@/lib/inTime'
import { appState } from '@/platform/appState'
import { createPlayer, type PlayerSource } from '@/platform/player'
import { VideoAnalytics, type Video } from './VideoAnalytics'
import { VIDEO_PLAYERS } from './usePlayerTurn'
import { sourceTypeOf } from './useVideoSource'

const LONGEST_QUESTION_MS = 1000

/** A live stream goes on loading for as long as it is there, be it paused. */
const LONGEST_LIVE_PAUSE_MS = 30_000

type Phase =
  /** Behind its poster. */
  | 'covered'
  /** Behind its poster, and plays as soon as it can. */
  | 'starting'
  /** In view, with the player's controls. */
  | 'open'
  /** Lost, with a message in its place. */
  | 'failed'
  /** Over, and another video comes next. */
  | 'followed'
  /** Over, and nothing comes next. */
  | 'ended'

type PlaybackState = {
  phase: Phase
  isFullscreen: boolean
  /** The URL of the last source that `load` gave to the player. */
  loadedUrl?: string
}

/** One player on its way from the poster through the ad to the end, for one video after another. */
export class VideoPlayback {
  // Before the player, which pauses when the reader leaves the app: that is no pause of theirs.
  private readonly stopWatchingApp = appState.onChange((state) =>
    state === 'active' ? this.analytics.comeBack() : this.rest(),
  )
  readonly player = createPlayer()
  readonly analytics: VideoAnalytics
  private state: PlaybackState = { phase: 'covered', isFullscreen: false }
  private readonly changed = createEvent()
  private source?: PlayerSource
  private video: Video = { url: '', title: '' }
  private adTagUrl = ''
  /** The one with which the source has loaded. */
  private loadedAdTagUrl = ''
  private isReady = false
  /** The player has lost the source, or put it away to rest: the next start loads it again. */
  mustReload = false
  /** Something of the video itself was shown, not only its ad. */
  private hasBegun = false
  private idleTimer?: ReturnType<typeof setTimeout>
  private isPlaying = false
  /** The player tells of each play, also of those that were asked for here. */
  private isAsked = false

  constructor(
    screenName: string,
    private readonly dispatch: AppDispatch,
  ) {
    this.analytics = new VideoAnalytics(this.player, screenName)
  }

  readonly watch = this.changed.listen

  getState = () => this.state

  load(source: PlayerSource | undefined, video: Video) {
    this.source = source
    this.video = video
    this.isReady = this.mustReload = this.hasBegun = this.isPlaying = false
    clearTimeout(this.idleTimer)
    // Who has pressed, and still waits for the video, gets the one that takes its place.
    if (!source || this.state.phase !== 'starting') this.change({ phase: 'covered' })
    if (!source) return this.player.unload()
    this.analytics.begin(video)
    this.change({ loadedUrl: source.url })
    this.player.load(source)
  }

  /** When it loads again, its address may have another token, and a live stream another title. */
  setVideo(video: Video) {
    this.video = video
    if (this.source) Object.assign(this.source, { url: video.url, type: sourceTypeOf(video.url) })
  }

  /** Of the ad before the video; empty for none. */
  setAdTagUrl(url: string) {
    this.adTagUrl = url
  }

  /** The ad must be known before the video starts. */
  async prepare(subtitles: SubtitlesState) {
    const { source } = this
    await inTime(this.analytics.learnContent(), LONGEST_QUESTION_MS).catch(() => {})
    if (source !== this.source) return
    this.isReady = true
    // A source that was lost and loads again goes on where it was.
    if (this.analytics.position > 0) this.seek(this.analytics.position)
    else if (this.adTagUrl && !this.hasBegun) this.player.scheduleAd(this.adTagUrl)
    this.loadedAdTagUrl = this.adTagUrl
    void this.showSubtitles(subtitles)
    if (this.state.phase === 'starting') this.start()
    else this.putAwayLater()
  }

  start = () => {
    if (!this.source) return
    // Another broadcast may be on air by now.
    if (this.hasLiveStreamEnded) this.load({ ...this.source }, this.video)
    this.takeTurn()
    const hasStarted = this.isPlaying || this.analytics.isInAd || this.hasBegun
    // The ad's address can have become complete meanwhile: the video loads again with it.
    if (this.isReady && !hasStarted && this.adTagUrl !== this.loadedAdTagUrl) this.putAway()
    this.change({ phase: this.isReady ? 'open' : 'starting' })
    if (this.mustReload) this.player.load(this.source)
    this.mustReload = false
    if (!this.isReady) return
    this.isAsked = true
    this.player.play()
  }

  pause() {
    this.player.pause()
    const { phase } = this.state
    // The phone shows no controls in an ad, nor before it.
    const hasControls = this.hasBegun && !this.analytics.isInAd
    if (phase === 'starting' || (phase === 'open' && !hasControls)) this.cover()
  }

  setFullscreen(isFullscreen: boolean) {
    if (isFullscreen === this.state.isFullscreen) return
    this.change({ isFullscreen })
    this.dispatch(setFullscreenMode(isFullscreen))
    if (isFullscreen) this.analytics.count('content_fullscreens')
  }

  /** The reader turns away from the app. */
  rest() {
    this.analytics.leave()
    this.pause()
  }

  /** Another screen comes in front. */
  leave() {
    this.setFullscreen(false)
    this.rest()
    // Nothing has followed: back here, it can be played again.
    if (this.state.phase === 'followed') this.change({ phase: 'ended' })
  }

  destroy() {
    this.leave()
    clearTimeout(this.idleTimer)
    this.stopWatchingApp()
    this.player.destroy()
  }

  notePlay(time: number) {
    // In full screen, the player's own button would repeat the old broadcast.
    if (this.hasLiveStreamEnded) return this.start()
    if (!this.isAsked) this.takeTurn()
    this.isAsked = false
    this.isPlaying = true
    this.change({ phase: 'open' })
    this.analytics.trackPlay(time)
  }

  noteTime(time: number) {
    // A video that loads again, to go on where it was, tells 0.
    if (!this.isPlaying) return
    // Before an ad, the phone's player can seem to play for a moment; only the time is sure.
    this.hasBegun = true
    this.analytics.trackTime(time)
  }

  notePause(time: number) {
    this.isAsked = this.isPlaying = false
    this.analytics.trackPause(time)
    this.putAwayLater()
  }

  noteEnd(isFollowed: boolean) {
    this.isPlaying = false
    this.analytics.finish()
    if (!isFollowed) this.setFullscreen(false)
    this.change({ phase: isFollowed ? 'followed' : 'ended' })
  }

  notePassedAd() {
    this.analytics.trackAdEnd(true)
    this.seek(this.analytics.position)
  }

  noteFailedAd() {
    this.analytics.trackAdEnd(false)
    if (!selectFfSkipBadAds() || !this.isPlaying) return
    this.analytics.count('content_ad_errors')
    this.seek(0)
    this.player.play()
  }

  /** Whether it is a failure: a phone can also take a video that rests out of the memory, for another app. */
  noteError(): boolean {
    const isMissed = this.isPlaying || !this.isReady
    const isSeen = this.state.phase !== 'covered'
    this.putAway()
    if (isMissed && isSeen) this.change({ phase: 'failed' })
    return isMissed
  }

  /** As far as the video has them; another language is better than none. */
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

  /** Back from its poster, a live stream begins at what is on air by then. */
  private putAwayLater() {
    clearTimeout(this.idleTimer)
    // In full screen, the player's own button can start a stream that is still loading.
    if (!this.analytics.isLive || this.isPlaying) return
    this.idleTimer = setTimeout(() => {
      if (this.state.isFullscreen) return this.putAwayLater()
      this.player.unload()
      this.putAway()
    }, LONGEST_LIVE_PAUSE_MS)
  }

  /** Behind its poster it loads again once the reader wants to see it. */
  private putAway() {
    this.isReady = this.isPlaying = this.analytics.isInAd = false
    this.mustReload = true
    // Another one: what `prepare` still does for the lost one ends.
    this.source &&= { ...this.source }
    this.cover()
  }

  /** The poster has a button to go on; full screen has no poster. */
  private cover() {
    this.setFullscreen(false)
    this.change({ phase: 'covered' })
  }

  private takeTurn() {
    clearTimeout(this.idleTimer)
    this.dispatch(setActivePlayerId(VIDEO_PLAYERS))
    this.dispatch(setFocusedPlayerId(this.player.id))
  }

  /** A live stream stays at what is on air. */
  private seek(time: number) {
    if (!this.analytics.isLive) this.player.seek(time)
  }

  private change(state: Partial<PlaybackState>) {
    this.state = { ...this.state, ...state }
    this.changed.tell()
  }
}
