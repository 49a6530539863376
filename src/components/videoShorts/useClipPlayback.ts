import { useEffect, useRef, useState } from 'react'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { useAppSelector } from '@/data/hooks'
import { selectVideoShortsMuted } from '@/data/video'
import type { ClipViewing } from './ClipViewing'
import { PlayerState, type ShortsPlayer } from './ShortsPlayer'

type Clip = {
  player: ShortsPlayer
  viewing: ClipViewing
  isPaused: boolean
  setPaused: (isPaused: boolean) => void
  isInView: boolean
  isHeld: boolean
  isPlayerReady: boolean
}

/**
 * Plays a clip while it is visible, unless the reader has paused it or `isHeld` is true. Each time the clip becomes
 * visible, it starts from the beginning. But a clip that the reader has paused stays paused while they look at another
 * app or screen, and then continues from the same position. Only a swipe to another clip ends the pause.
 */
export function useClipPlayback(clip: Clip) {
  const { player, viewing, isPaused, setPaused, isInView, isHeld, isPlayerReady } = clip
  const isVisible = useIsAppActive() && isInView
  const [isRunning, setRunning] = useState(false)
  // The player may report a pause only after the reader has returned to the app.
  const isPlaying = isRunning && !isPaused

  const isMuted = useAppSelector(selectVideoShortsMuted)
  useEffect(() => {
    if (!isPlayerReady) return
    if (isMuted) player.mute()
    else player.unMute()
  }, [player, isPlayerReady, isMuted])

  /** Position in seconds. */
  const position = useRef(0)
  /** Whether the player has to seek to `position` before it plays. */
  const mustSeek = useRef(false)
  useEffect(() => {
    if (isVisible || isPaused) return
    position.current = 0
    mustSeek.current = true
  }, [isVisible, isPaused])

  const shouldPlay = isVisible && isPlayerReady && !isHeld && !isPaused
  useEffect(() => {
    if (!shouldPlay) return
    // Seek only now that the clip may play, because seeking also starts the player.
    if (mustSeek.current) player.seekTo(position.current)
    mustSeek.current = false
    player.play()
    return () => player.pause()
  }, [player, shouldPlay])

  return {
    isPlaying,

    /** Call this for each new player. The system can end a clip's page, and the next player then starts at 0. */
    handleReady() {
      mustSeek.current = true
    },

    trackTime(seconds: number) {
      viewing.trackTime(seconds)
      if (!mustSeek.current) position.current = seconds
    },

    handleStateChange(state: number) {
      setRunning(state === PlayerState.PLAYING)
      // The player ignores a pause while it is loading, so pause it again.
      if (state === PlayerState.PLAYING && !shouldPlay) player.pause()
      else if (state === PlayerState.PLAYING) viewing.trackPlay()
      else if (!isInView) return
      else if (state === PlayerState.PAUSED) viewing.count('content_pauses')
      else if (state === PlayerState.ENDED && shouldPlay) player.play()
    },

    toggle() {
      setPaused(isPlaying)
      // A browser may have blocked the clip until the reader's first interaction, so start it again.
      if (!isPlaying) player.play()
    },
  }
}
