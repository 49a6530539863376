import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { VideoOverlay } from '@/components/video'
import { useVideoShortsAdTagUrl } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectVideoShortsMuted } from '@/data/video'
import { createPlayer, PlayerView } from '@/platform/player'

type VideoAdItemProps = {
  /** Whether the ad fills the visible screen. */
  isInView: boolean
  /** Whether the ad has to pause, because something covers it or the reader is dragging the pages. */
  isHeld: boolean
  scrollToNext: () => void
}

/**
 * Plays one ad after another while the reader stays on the page. The player can only schedule an ad before a video, so
 * it loads a placeholder video, which should never be visible.
 */
export function VideoAdItem({ isInView, isHeld, scrollToNext }: VideoAdItemProps) {
  const [player] = useState(() => createPlayer())
  const { adTagUrl, placeholderVideo } = useVideoShortsAdTagUrl()
  const isMuted = useAppSelector(selectVideoShortsMuted)
  const isAppActive = useIsAppActive()
  const isActive = isInView && isAppActive
  /**
   * Whether the ad was interrupted, for example by a call or disconnected headphones. The ad must not resume by itself
   * and has no play button, so an overlay lets the reader resume it.
   */
  const [isInterrupted, setInterrupted] = useState(false)
  if (isInterrupted && !isActive) setInterrupted(false)
  const isWaiting = isHeld || isInterrupted
  const phase = useRef<'loading' | 'ready' | 'playing' | 'spent'>('spent')

  const setSound = () => (isMuted ? player.mute() : player.unmute())
  const followSound = useEffectEvent(setSound)
  useEffect(() => followSound(), [isMuted])

  function reload() {
    phase.current = 'loading'
    player.load({ url: placeholderVideo, type: 'progressive' })
  }

  function start() {
    phase.current = 'playing'
    if (!isWaiting) player.play()
  }

  const pauseOrResume = useEffectEvent(() => {
    if (phase.current !== 'playing') return
    if (isWaiting) player.pause()
    else player.play()
  })
  useEffect(() => pauseOrResume(), [isWaiting])

  // The ad tag URL may get more parameters later. Reload an ad that has not started yet, so that it uses them.
  const reloadIfReady = useEffectEvent(() => {
    if (phase.current === 'ready') reload()
  })
  useEffect(() => reloadIfReady(), [adTagUrl])

  const prepare = useEffectEvent(reload)
  useEffect(() => {
    if (!isAppActive) return
    prepare()
    return () => {
      phase.current = 'spent'
      player.unload()
    }
  }, [player, isAppActive])

  const handleActiveChange = useEffectEvent(() => {
    if (isActive && phase.current === 'ready') start()
    else if (isActive && phase.current === 'spent') reload()
    // Load a new ad for the next visit.
    else if (!isActive && isAppActive && ['playing', 'spent'].includes(phase.current)) reload()
  })
  useEffect(() => handleActiveChange(), [isActive])
  useEffect(() => () => player.destroy(), [player])

  function handleReady() {
    phase.current = 'ready'
    player.scheduleAd(adTagUrl)
    setSound()
    if (isActive) start()
  }

  /**
   * Called when an ad fails or is skipped. If the ad is visible, scrolls to the next page. Otherwise, another ad is
   * loaded when the reader gets to this page.
   */
  function handleAdFailure() {
    phase.current = 'spent'
    if (isActive) scrollToNext()
  }

  return (
    <View style={styles.player}>
      <PlayerView
        player={player}
        style={styles.player}
        testID="video-shorts-ad"
        onReady={handleReady}
        onInterrupted={() => setInterrupted(true)}
        onAdFinished={reload}
        onAdSkipped={handleAdFailure}
        onAdError={handleAdFailure}
        onError={handleAdFailure}
      />
      {isInterrupted && <VideoOverlay kind="covered" onPress={() => setInterrupted(false)} />}
    </View>
  )
}

const styles = StyleSheet.create({ player: { flex: 1, backgroundColor: '#000' } })
