import type { Ref } from 'react'
import type { ViewStyle } from 'react-native'
import type { PlayerError } from '@/platform/player'
import type { VideoAnalyticsFields } from './VideoAnalyticsFields'

export type VideoPlayerHandle = {
  /** The reader has shared the video: its viewing tells so. */
  countShare(): void
  /** The video did not load, and nobody has tried it again. */
  hasFailed(): boolean
}

export type VideoPlayerProps = {
  ref?: Ref<VideoPlayerHandle>
  /** The address of a stream, or of a file when it has ".mp4" in it. */
  videoUri: string
  videoTitle: string
  videoUuid?: string
  /** Of a live stream into which the ad server puts ads. */
  assetId?: string
  thumbUrl?: string
  /** Of the ad before the video. */
  adTagUrl?: string
  /** Plays each video as soon as it can. */
  autostart?: boolean
  /** The reader has picked this very video: it plays now, or once it can, whatever `autostart` says. */
  mustStart?: boolean
  /** One of `SCREENS`: where the video is shown. */
  screenName: string
  /** The screen around the player can lie behind others; the full-screen gallery has none. */
  allowUseNavigation?: boolean
  /** The host's own word on whether it is in front. */
  isScreenFocused?: boolean
  /** Only the selected page of a gallery loads its video. */
  galleryIndex?: number
  selectedGalleryIndex?: number
  /** Called with false while the reader drags along the seek bar. */
  setScrollViewEnabled?: (isEnabled: boolean) => void
  /** Gets the record of the viewing whenever its type, status or duration changes. */
  setCustomVideoFields?: (fields: VideoAnalyticsFields) => void
  externalStyles?: ViewStyle
  testID?: string
  /** It was told to play. */
  onPlay?: () => void
  /** The picture moves. */
  onPlaying?: () => void
  onPaused?: () => void
  onEnd?: () => void
  onAdStarted?: () => void
  /** Also when the ad was skipped or failed. */
  onAdCompleted?: () => void
  onError?: (error: PlayerError) => void
}
