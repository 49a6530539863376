export const NAMESPACE = '@video'

export type SubtitlesState = {
  enabled: boolean
  /** Language code of the selected track. Null if the track has no code, or if subtitles are off. */
  language: string | null
  /** Whether the stored subtitle settings have been loaded since the app started. Until then, no change is stored. */
  loaded: boolean
}

/** Kind of player that is allowed to play at the moment. Empty if none is. */
export type ActivePlayerId = '' | 'teaser_video_player' | 'story_readaloud_player'

export type VideoState = {
  isFullscreenModeActive: boolean
  activePlayerURL: string
  /** True when the Watch tab's playlist has ended. */
  needRenderReplayButton: boolean
  /** Whether the next video starts even if autoplay is off. */
  isRequiredAutostart: boolean
  activePlayerId: ActivePlayerId
  /** Id of the only player instance that may play a video. Empty for none. */
  focusedPlayerId: string
  videoShortsMuted: boolean
  /** How often the reader has dismissed the video shorts' onboarding: 0, 1 or 2. */
  videoShortsOnboardingSeenCount: number
  /** Whether the video shorts start the timer for the second onboarding when they are next visible. */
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
