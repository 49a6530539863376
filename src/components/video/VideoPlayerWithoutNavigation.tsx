/*
 * Renders the player with its poster on top. `usePlayback` supplies the playback, its phase and
 * the event handlers that `PlayerView` calls. The phase decides whether the poster covers the
 * player, and a press on the poster goes back to `playback.start`.
 */
import { useImperativeHandle } from 'react'
import { View } from 'react-native'
import { Covered } from '@/components/kit/Covered'
import { useAppDispatch } from '@/data/hooks'
import { setNeedRenderReplayButton } from '@/data/video'
import { PlayerView } from '@/platform/player'
import { SeekBarGuard } from './SeekBarGuard'
import { usePlayback } from './usePlayback'
import { VideoOverlay } from './VideoOverlay'
import { landscapeBlock, styles } from './VideoPlayer.styles'
import type { VideoPlayerProps } from './VideoPlayerProps'

export function VideoPlayerWithoutNavigation(props: VideoPlayerProps) {
  const { ref, thumbUrl, externalStyles, setScrollViewEnabled, testID } = props
  const { playback, phase, events, fullscreenHandler } = usePlayback(props)
  const dispatch = useAppDispatch()
  // The poster can't cover a player in full screen.
  const isCovered = phase !== 'open' && !fullscreenHandler.isFullscreenActive
  // Both functions read `playback` when they are called, so their results are current although the
  // handle is not rebuilt when the phase changes.
  useImperativeHandle(
    ref,
    () => ({
      countShare: () => playback.analytics.count('content_shares'),
      hasFailed: () => playback.mustReload,
    }),
    [playback],
  )

  function start() {
    playback.start()
    // `phase` still holds the value of this render, although `playback.start` may already have
    // changed the state. So a replay is recognised even after the call.
    if (phase === 'ended') dispatch(setNeedRenderReplayButton(false))
  }

  return (
    <View style={landscapeBlock(externalStyles)} testID={testID}>
      <SeekBarGuard setScrollViewEnabled={setScrollViewEnabled}>
        <Covered isCovered={isCovered} style={{ flex: 1 }}>
          <PlayerView
            player={playback.player}
            style={styles.block}
            fullscreenHandler={fullscreenHandler}
            {...events}
          />
        </Covered>
        {isCovered && <VideoOverlay kind={phase} thumbUrl={thumbUrl} onPress={start} />}
      </SeekBarGuard>
    </View>
  )
}
