import { selectPropertyConfigId, selectPublisherBaseUrl, useFlag } from '@/config'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import { selectWatchScreenStrings } from '@/data/strings'
import { selectWatchVideoPlayerTheme } from '@/data/theme'
import { selectIsRequiredAutostart } from '@/data/video'
import { playNext, selectWatchAutoplayNextEnabled, setWatchAutoplayNextEnabled } from '@/data/watch'
import { useLoadNewVideoEffect } from './useLoadNewVideoEffect'
import { WatchVideoPlayer } from './WatchVideoPlayer'

/** Plays the queue of the Watch tab. */
export function ConnectedWatchVideoPlayer({ width }: { width: number }) {
  const dispatch = useAppDispatch()
  return (
    <WatchVideoPlayer
      width={width}
      video={useLoadNewVideoEffect().nowPlayingWatch}
      isAutoplayEnabled={useAppSelector(selectWatchAutoplayNextEnabled)}
      setAutoplayEnabled={(isEnabled) => dispatch(setWatchAutoplayNextEnabled(isEnabled))}
      mustStart={useAppSelector(selectIsRequiredAutostart)}
      playNext={() => void dispatch(playNext())}
      publisherBaseUrl={useFlag(selectPublisherBaseUrl)}
      station={selectPropertyConfigId()}
      strings={useAppSelector(selectWatchScreenStrings).videoPlayer}
      theme={useAppSelector(selectWatchVideoPlayerTheme)}
    />
  )
}
