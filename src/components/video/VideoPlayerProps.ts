import type { Ref } from 'react'
import type { ViewStyle } from 'react-native'
import type { PlayerError } from '@/platform/player'
import type { VideoAnalyticsFields } from './VideoAnalyticsFields'

export type VideoPlayerHandle = {
  /** Adds a share to the analytics of the current viewing. */
  countShare(): void
  /** Whether the player has lost its video, because of a failure or a long pause. */
  hasFailed(): boolean
}

export type VideoPlayerProps = {
  ref?: Ref<VideoPlayerHandle>
  /** URL of a stream, or of a file if the URL contains ".mp4". */
  videoUri: string
  videoTitle: string
  videoUuid?: string
  /** Id of a live stream into which the ad server inserts ads. */
  assetId?: string
  thumbUrl?: string
  /** URL of the ad before the video. */
  adTagUrl?: string
  /** Starts each video as soon as it is ready. If the player is paused, the next video waits. */
  autostart?: boolean
  /** Starts this video as soon as it is ready, even without `autostart`, because the reader has selected it. */
  mustStart?: boolean
  /** Starts a failed video again if the network returns within a minute. */
  autoRetry?: boolean
  /** Name of the screen that shows the video, one of `SCREENS`. */
  screenName: string
  /** Pauses the player while another screen covers it. Not needed in the full-screen gallery, which closes instead. */
  allowUseNavigation?: boolean
  /** While this is false, the player pauses, and starts no video by itself. */
  isScreenFocused?: boolean
  /** Index of the player's page in a gallery. Only the selected page loads its video. */
  galleryIndex?: number
  selectedGalleryIndex?: number
  /** Called with false when the reader starts to drag the seek bar, and with true afterwards. */
  setScrollViewEnabled?: (isEnabled: boolean) => void
  /** Called with all analytics fields whenever the video's type, status or duration changes. */
  setCustomVideoFields?: (fields: VideoAnalyticsFields) => void
  externalStyles?: ViewStyle
  testID?: string
  /** Playback was started. An ad may come first. */
  onPlay?: () => void
  /** The video itself is playing: at the start, after an ad, or after buffering. */
  onPlaying?: () => void
  onPaused?: () => void
  onEnd?: () => void
  onAdStarted?: () => void
  /** Also called when the ad was skipped or has failed. */
  onAdCompleted?: () => void
  onError?: (error: PlayerError) => void
}
