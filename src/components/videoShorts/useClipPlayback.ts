import { useEffect, useRef, useState } from 'react'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { useAppSelector } from '@/data/hooks'
import { selectVideoShortsMuted } from '@/data/video'
import type { ClipViewing } from './ClipViewing'
import { PlayerState, type ShortsPlayer } from './ShortsPlayer'

type Clip = {
  player: ShortsPlayer
  viewing: ClipViewing
  isInView: boolean
  isHeld: boolean
  isPlayerReady: boolean
}

/**
 * Plays a clip while it is visible, unless the reader has paused it or `isHeld` is true. Each time the clip becomes
 * visible, it starts from the beginning.
 */
export function useClipPlayback({ player, viewing, isInView, isHeld, isPlayerReady }: Clip) {
  const isActive = useIsAppActive() && isInView && isPlayerReady
  const [isPlaying, setPlaying] = useState(false)
  const [isPaused, setPaused] = useState(false)
  if (isPaused && !isActive) setPaused(false)

  const isMuted = useAppSelector(selectVideoShortsMuted)
  useEffect(() => {
    if (!isPlayerReady) return
    if (isMuted) player.mute()
    else player.unMute()
  }, [player, isPlayerReady, isMuted])

  const isNewVisit = useRef(false)
  useEffect(() => {
    isNewVisit.current = isActive
  }, [isActive])

  const shouldPlay = isActive && !isHeld && !isPaused
  useEffect(() => {
    if (!shouldPlay) return
    // Seek only now that the clip may play, because seeking also starts the player.
    if (isNewVisit.current) player.seekTo(0)
    isNewVisit.current = false
    player.play()
    return () => player.pause()
  }, [player, shouldPlay])

  return {
    isPlaying,

    handleStateChange(state: number) {
      setPlaying(state === PlayerState.PLAYING)
      // The player ignores a pause while it is loading, so pause it again.
      if (state === PlayerState.PLAYING && !shouldPlay) player.pause()
      else if (state === PlayerState.PLAYING) viewing.trackPlay()
      else if (!isInView) return
      else if (state === PlayerState.PAUSED) viewing.count('content_pauses')
      else if (state === PlayerState.ENDED && shouldPlay) player.play()
    },

    toggle() {
      if (!isActive) return
      setPaused(isPlaying)
      // A browser may have blocked the clip until the reader's first interaction, so start it again.
      if (!isPlaying) player.play()
    },
  }
}
