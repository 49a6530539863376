export { VideoOverlay } from './VideoOverlay'
export { VideoPlayer } from './VideoPlayer'
export type { VideoPlayerHandle, VideoPlayerProps } from './VideoPlayerProps'
export { VideoPlayerThumbnail } from './VideoPlayerThumbnail'
