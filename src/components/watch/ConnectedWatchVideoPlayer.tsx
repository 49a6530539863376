/*
 * Connects the Watch player to the store. `useLoadNewVideoEffect` supplies the current video and
 * selectors supply the settings, texts and theme, while the player's callbacks dispatch actions
 * that change the store in return.
 */
import { selectPropertyConfigId, selectPublisherBaseUrl } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectWatchScreenStrings } from '@/data/strings'
import { selectWatchVideoPlayerTheme } from '@/data/theme'
import { checkConnection } from '@/data/connection/checkConnection'
import { selectIsRequiredAutostart } from '@/data/video'
import {
  playNext,
  selectHasNothingToPlay,
  selectWatchAutoplayNextEnabled,
  setWatchAutoplayNextEnabled,
} from '@/data/watch'
import { useLoadNewVideoEffect } from './useLoadNewVideoEffect'
import { WatchVideoPlayer } from './WatchVideoPlayer'

/** Plays the queue of the Watch tab. When there is nothing to play, the sections below take the player's space. */
export function ConnectedWatchVideoPlayer({ width }: { width: number }) {
  const dispatch = useAppDispatch()
  const video = useLoadNewVideoEffect().nowPlayingWatch
  const hasNothingToPlay = useAppSelector(selectHasNothingToPlay)
  const isAutoplayEnabled = useAppSelector(selectWatchAutoplayNextEnabled)
  const mustStart = useAppSelector(selectIsRequiredAutostart)
  const strings = useAppSelector(selectWatchScreenStrings).videoPlayer
  const theme = useAppSelector(selectWatchVideoPlayerTheme)
  const publisherBaseUrl = useAppSelector(selectPublisherBaseUrl)
  // Both conditions matter. A current video keeps the player on the screen, and without one the
  // player still renders as long as `hasNothingToPlay` is false, so `WatchVideoPlayer` has to
  // accept an empty `video`. This check must stay below the hooks, because React requires the same
  // hooks in each render.
  if (!video && hasNothingToPlay) return null

  // `playNext` drops the result of its dispatch, but `checkConnection` returns it to the player.
  return (
    <WatchVideoPlayer
      width={width}
      video={video}
      isAutoplayEnabled={isAutoplayEnabled}
      setAutoplayEnabled={(isEnabled) => dispatch(setWatchAutoplayNextEnabled(isEnabled))}
      mustStart={mustStart}
      playNext={() => void dispatch(playNext())}
      checkConnection={() => dispatch(checkConnection())}
      publisherBaseUrl={publisherBaseUrl}
      station={selectPropertyConfigId()}
      strings={strings}
      theme={theme}
    />
  )
}
