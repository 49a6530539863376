import { VideoPlayerWithNavigation } from './VideoPlayerWithNavigation'
import { VideoPlayerWithoutNavigation } from './VideoPlayerWithoutNavigation'
import type { VideoPlayerProps } from './VideoPlayerProps'

/** The player of every video that the app shows in place: one plays at a time. */
export function VideoPlayer({ allowUseNavigation = false, ...props }: VideoPlayerProps) {
  const Player = allowUseNavigation ? VideoPlayerWithNavigation : VideoPlayerWithoutNavigation
  return <Player {...props} />
}
