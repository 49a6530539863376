import type { StyleProp, ViewStyle } from 'react-native'

type PlayerSettings = {
  /** Unique among all players; made up when not given. */
  id?: string
}

export type PlayerSource = {
  url: string
  type: 'hls' | 'progressive'
  /** A live stream into which the ad server puts ads for this viewer. */
  liveAds?: { assetKey: string; params: Record<string, string> }
}

export type SubtitleTrack = { identifier?: string; language?: string; label?: string }

/**
 * Plays videos and narrations. A `PlayerView` shows it and tells its events, so it needs one mounted, be it
 * unseen. Commands await no answer; answers come later and tell of the moment they were given. While it plays
 * the screen stays on; when the app leaves the foreground it pauses.
 */
export type Player = {
  readonly id: string
  /** Replaces the source and waits, paused, until told to play; `onReady` follows. */
  load(source: PlayerSource): void
  unload(): void
  /** From its end it begins anew. */
  play(): void
  pause(): void
  /** Not for live streams. */
  seek(seconds: number): void
  mute(): void
  unmute(): void
  /** Plays the ad of an ad tag before the content. Call it at `onReady`, before `play`. */
  scheduleAd(adTagUrl: string): void
  isLive(): Promise<boolean>
  /** In seconds; infinite for a live stream. */
  getDuration(): Promise<number>
  getCurrentTime(): Promise<number>
  getSubtitles(): Promise<SubtitleTrack[]>
  /** None switches subtitles off. */
  setSubtitle(identifier?: string): void
  /** Ends it for good. */
  destroy(): void
}

export type PlayerError = { message: string }

export type PlayerEvents = {
  onReady?: () => void
  /** It was told to play, by the app or its own controls; an ad may come first. `time` is the content's. */
  onPlay?: (event: { time: number }) => void
  /** The content runs: at the start, after an ad, after a wait for data. */
  onPlaying?: (event: { time: number }) => void
  /** Also when the system refuses to play. */
  onPaused?: (event: { time: number }) => void
  /** After `onPaused`, on a phone: the app has not told it to, but the system, as for a call, or its own button. */
  onInterrupted?: () => void
  onPlaybackFinished?: () => void
  onTimeChanged?: (event: { currentTime: number }) => void
  onSeeked?: () => void
  onMuted?: () => void
  /** By the reader, in the player's own controls; without a track they are off. */
  onSubtitleChosen?: (track?: SubtitleTrack) => void
  onAdStarted?: () => void
  onAdFinished?: () => void
  onAdSkipped?: () => void
  /** The content goes on by itself. */
  onAdError?: (error: PlayerError) => void
  /** The source cannot be played, or does not come. */
  onError?: (error: PlayerError) => void
}

/** The view's full-screen button calls these; the view fills the screen while `isFullscreenActive`. */
export type FullscreenHandler = {
  readonly isFullscreenActive: boolean
  enterFullscreen(): void
  exitFullscreen(): void
}

export type PlayerViewProps = PlayerEvents & {
  player: Player
  style?: StyleProp<ViewStyle>
  testID?: string
  /** Without one there is no full-screen button. Give a new one for each change. */
  fullscreenHandler?: FullscreenHandler
}

export type CreatePlayer = (settings?: PlayerSettings) => Player
