export const NAMESPACE = '@video'

export type SubtitlesState = {
  enabled: boolean
  /** Code of the track last switched on; null when it has none or subtitles are off. */
  language: string | null
  /** The stored choice has been read in this run; before that nothing is written back. */
  loaded: boolean
}

/** The kind of player that may play; empty for none. */
export type ActivePlayerId = '' | 'teaser_video_player' | 'story_readaloud_player'

export type VideoState = {
  isFullscreenModeActive: boolean
  activePlayerURL: string
  /** The Watch queue has nothing left to play. */
  needRenderReplayButton: boolean
  /** The next video to become ready starts even if its player does not start by itself. */
  isRequiredAutostart: boolean
  activePlayerId: ActivePlayerId
  /** The one video player that may play, by the id of its instance; empty for none. */
  focusedPlayerId: string
  videoShortsMuted: boolean
  /** How often the reader has dismissed the video shorts' onboarding: 0, 1 or 2. */
  videoShortsOnboardingSeenCount: number
  /** The video shorts start the timer of the second onboarding when they are next in front. */
  startOnboardingTimerWhenFocused: boolean
  subtitles: SubtitlesState
}

export const DEFAULT_STATE: VideoState = {
  isFullscreenModeActive: false,
  activePlayerURL: '',
  needRenderReplayButton: false,
  isRequiredAutostart: false,
  activePlayerId: '',
  focusedPlayerId: '',
  videoShortsMuted: false,
  videoShortsOnboardingSeenCount: 0,
  startOnboardingTimerWhenFocused: false,
  subtitles: { enabled: false, language: null, loaded: false },
}
