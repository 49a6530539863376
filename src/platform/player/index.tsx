import { useLayoutEffect, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import Video, { SelectedTrackType, type SelectedTrack } from 'react-native-video'
import { NativePlayer } from './NativePlayer'
import type { CreatePlayer, PlayerViewProps, SubtitleTrack } from './types'

export type * from './types'

export const createPlayer: CreatePlayer = ({ id } = {}) => new NativePlayer(id)

/**
 * Selects a track by its language if possible. Selecting by index only works for the first track of a stream, because
 * the native view puts each track into a group of its own.
 */
function toTextTrack(track?: SubtitleTrack): SelectedTrack {
  if (!track) return { type: SelectedTrackType.DISABLED }
  if (track.language) return { type: SelectedTrackType.LANGUAGE, value: track.language }
  return { type: SelectedTrackType.INDEX, value: Number(track.identifier) }
}

export function PlayerView({ player, style, testID, fullscreenHandler, ...events }: PlayerViewProps) {
  const { attach, subscribe, getSettings, listen, viewHandlers } = player as NativePlayer
  const { source, paused, muted, subtitle, viewNumber } = useSyncExternalStore(subscribe, getSettings)
  useLayoutEffect(() => {
    listen(events, fullscreenHandler?.isFullscreenActive)
  })

  return (
    <View style={style} testID={testID}>
      {source && (
        <Video
          key={viewNumber}
          ref={attach}
          source={source}
          paused={paused}
          muted={muted}
          selectedTextTrack={toTextTrack(subtitle)}
          controls
          controlsStyles={{ hideNext: true, hidePrevious: true, hideFullscreen: !fullscreenHandler }}
          fullscreen={fullscreenHandler?.isFullscreenActive}
          onFullscreenPlayerWillPresent={fullscreenHandler?.enterFullscreen}
          onFullscreenPlayerWillDismiss={fullscreenHandler?.exitFullscreen}
          style={StyleSheet.absoluteFill}
          {...viewHandlers}
        />
      )}
    </View>
  )
}
