import { useEffect, useEffectEvent, useMemo, useState, useSyncExternalStore } from 'react'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { useAppDispatch, useAppSelector } from '@/data/hooks'
import {
  selectNeedRenderReplayButton,
  setActivePlayerURL,
  setIsRequiredAutostart,
  setNeedRenderReplayButton,
} from '@/data/video'
import { appState } from '@/platform/appState'
import type { FullscreenHandler, PlayerEvents } from '@/platform/player'
import { usePlayerTurn } from './usePlayerTurn'
import { useSubtitles } from './useSubtitles'
import { useVideoSource } from './useVideoSource'
import { VideoPlayback } from './VideoPlayback'
import type { VideoPlayerProps } from './VideoPlayerProps'

/** Creates a player's `VideoPlayback`, and connects it to the props, the store and the player's events. */
export function usePlayback(props: VideoPlayerProps) {
  const { videoUri, videoTitle, videoUuid, adTagUrl = '', screenName, setCustomVideoFields } = props
  const { autostart = false, mustStart = false, autoRetry = false, isScreenFocused = true } = props
  const dispatch = useAppDispatch()
  const [playback] = useState(() => new VideoPlayback(screenName, dispatch))
  const { analytics, player } = playback
  const { phase, isFullscreen, loadedUrl } = useSyncExternalStore(playback.watch, playback.getState)
  const { subtitles, setSubtitles } = useSubtitles()
  const mayPlay = usePlayerTurn(player.id)
  const needsReplayButton = useAppSelector(selectNeedRenderReplayButton)

  useEffect(() => analytics.listen(setCustomVideoFields), [analytics, setCustomVideoFields])

  useEffect(() => void playback.showSubtitles(subtitles), [playback, subtitles])

  // If the same video gets a new URL, keep the old source. A reload would restart the video from the beginning. With
  // `autostart`, a reload would even start a video that is paused or has ended.
  const shouldKeepSource = phase === 'open' || (autostart && phase !== 'starting' && phase !== 'failed')
  // When the reader restarts a live stream after its end or a long pause, `playback` loads the new URL itself. Don't
  // load it twice.
  const source = useVideoSource(props, shouldKeepSource || loadedUrl === videoUri)
  const video = useMemo(
    () => ({ url: videoUri, title: videoTitle, uuid: videoUuid }),
    [videoUri, videoTitle, videoUuid],
  )
  const load = useEffectEvent(() =>
    playback.setSource(source && { ...source, url: videoUri }, video, autostart),
  )
  useEffect(() => load(), [source])
  useEffect(() => playback.setVideo(video), [playback, video])
  useEffect(() => playback.setAdTagUrl(adTagUrl), [playback, adTagUrl])

  // Run this for each new `phase` too: the next video can start by itself while the alerts drawer covers the player.
  useEffect(() => {
    if (!mayPlay) playback.pause()
  }, [playback, mayPlay, phase])

  useEffect(() => {
    if (isScreenFocused) return
    playback.leave()
    dispatch(setNeedRenderReplayButton(false))
  }, [dispatch, playback, isScreenFocused])

  const startAutomatically = useEffectEvent(() => {
    // Don't start the next video of a playlist while the reader is in another app.
    if (isScreenFocused && appState.current() !== 'background') playback.start()
  })
  useEffect(() => {
    if (autostart) startAutomatically()
  }, [autostart])
  const startNewSource = useEffectEvent(() => {
    // A paused player stays paused, and an ended video does not restart when it gets a new source.
    if (autostart && !playback.isPaused && !playback.isOutdated) startAutomatically()
  })
  useEffect(() => startNewSource(), [source])
  useEffect(() => {
    if (!mustStart) return
    startAutomatically()
    dispatch(setIsRequiredAutostart(false))
  }, [dispatch, source, mustStart])

  useAutoRetry(autoRetry && phase === 'failed', playback.retry)

  useEffect(() => () => playback.destroy(), [playback])

  const events: PlayerEvents = {
    onReady: () => void playback.handleReady(subtitles),
    onPlay({ time, isReplay }) {
      playback.handlePlay(time, isReplay)
      props.onPlay?.()
    },
    onPlaying({ time }) {
      analytics.trackPlaying(time)
      dispatch(setActivePlayerURL(videoUri))
      props.onPlaying?.()
    },
    onPaused({ time }) {
      playback.handlePause(time)
      props.onPaused?.()
    },
    onInterrupted: () => playback.pause(),
    onPlaybackFinished() {
      playback.handleEnd(autostart)
      props.onEnd?.()
    },
    onTimeChanged: ({ currentTime }) => playback.handleTime(currentTime),
    onSeeked: () => void analytics.trackSeek(),
    onMuted: () => analytics.count('content_mutes'),
    onSubtitleChosen: (track) =>
      setSubtitles({ enabled: track !== undefined, language: track?.language ?? null }),
    onAdStarted() {
      analytics.trackAdStart()
      dispatch(setActivePlayerURL(videoUri))
      props.onAdStarted?.()
    },
    onAdFinished() {
      playback.handleAdEnd()
      props.onAdCompleted?.()
    },
    onAdSkipped() {
      playback.handleAdEnd()
      props.onAdCompleted?.()
    },
    onAdError() {
      playback.handleAdError()
      props.onAdCompleted?.()
    },
    onError(error) {
      if (playback.handleError()) props.onError?.(error)
    },
  }

  const fullscreenHandler = useMemo<FullscreenHandler>(
    () => ({
      isFullscreenActive: isFullscreen,
      enterFullscreen: () => playback.setFullscreen(true),
      exitFullscreen: () => playback.setFullscreen(false),
    }),
    [playback, isFullscreen],
  )
  const shownPhase = phase !== 'followed' ? phase : needsReplayButton ? 'ended' : 'open'
  return { playback, phase: shownPhase, events, fullscreenHandler }
}
