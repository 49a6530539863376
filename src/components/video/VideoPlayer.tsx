import { VideoPlayerWithNavigation } from './VideoPlayerWithNavigation'
import { VideoPlayerWithoutNavigation } from './VideoPlayerWithoutNavigation'
import type { VideoPlayerProps } from './VideoPlayerProps'

/** Player for a video within a screen. Only one of these players plays at a time. */
export function VideoPlayer({ allowUseNavigation = false, ...props }: VideoPlayerProps) {
  const Player = allowUseNavigation ? VideoPlayerWithNavigation : VideoPlayerWithoutNavigation
  return <Player {...props} />
}
