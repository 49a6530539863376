import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsAppActive } from '@/components/kit/useIsAppActive'
import { VideoOverlay } from '@/components/video'
import { useVideoShortsAdTagUrl } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import { selectVideoShortsMuted } from '@/data/video'
import { createPlayer, PlayerView } from '@/platform/player'

type VideoAdItemProps = {
  /** The slot fills the screen in front. */
  isInView: boolean
  /** Something covers or moves the slot: the ad waits, and goes on afterwards. */
  isHeld: boolean
  scrollToNext: () => void
}

/** One ad after another, for as long as the reader stays; the placeholder behind them is never meant to be seen. */
export function VideoAdItem({ isInView, isHeld, scrollToNext }: VideoAdItemProps) {
  const [player] = useState(() => createPlayer())
  const { adTagUrl, placeholderVideo } = useVideoShortsAdTagUrl()
  const isMuted = useAppSelector(selectVideoShortsMuted)
  const isAppActive = useIsAppActive()
  const isOnStage = isInView && isAppActive
  /** By a call, or headphones that came off. An ad has no button to go on, and must not do so by itself. */
  const [isInterrupted, setInterrupted] = useState(false)
  if (isInterrupted && !isOnStage) setInterrupted(false)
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

  const waitOrGoOn = useEffectEvent(() => {
    if (phase.current !== 'playing') return
    if (isWaiting) player.pause()
    else player.play()
  })
  useEffect(() => waitOrGoOn(), [isWaiting])

  // What the ad's address tells can be complete only later.
  const renew = useEffectEvent(() => {
    if (phase.current === 'ready') reload()
  })
  useEffect(() => renew(), [adTagUrl])

  const prepare = useEffectEvent(reload)
  useEffect(() => {
    if (!isAppActive) return
    prepare()
    return () => {
      phase.current = 'spent'
      player.unload()
    }
  }, [player, isAppActive])

  const enterOrLeave = useEffectEvent(() => {
    if (isOnStage && phase.current === 'ready') start()
    else if (isOnStage && phase.current === 'spent') reload()
    // A fresh ad for the next visit.
    else if (!isOnStage && isAppActive && ['playing', 'spent'].includes(phase.current)) reload()
  })
  useEffect(() => enterOrLeave(), [isOnStage])
  useEffect(() => () => player.destroy(), [player])

  function becomeReady() {
    phase.current = 'ready'
    player.scheduleAd(adTagUrl)
    setSound()
    if (isOnStage) start()
  }

  /** An ad that fails before the reader gets there is no reason to move on; there, another one is tried. */
  function endEarly() {
    phase.current = 'spent'
    if (isOnStage) scrollToNext()
  }

  return (
    <View style={styles.player}>
      <PlayerView
        player={player}
        style={styles.player}
        testID="video-shorts-ad"
        onReady={becomeReady}
        onInterrupted={() => setInterrupted(true)}
        onAdFinished={reload}
        onAdSkipped={endEarly}
        onAdError={endEarly}
        onError={endEarly}
      />
      {isInterrupted && <VideoOverlay kind="covered" onPress={() => setInterrupted(false)} />}
    </View>
  )
}

const styles = StyleSheet.create({ player: { flex: 1, backgroundColor: '#000' } })
