import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { clamp, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { wait } from '@/lib/wait'
import type { ShortsPlayer } from './ShortsPlayer'

const POLL_INTERVAL_MS = 500
/** After a seek, some players report a time of 0 at first. This is the maximum number of such responses to ignore. */
const MAX_IGNORED_RESPONSES = 5
/** Distance in points from which a touch counts as a drag. */
const MIN_DRAG = 10

type YouTubeProgressBarProps = {
  player: ShortsPlayer
  /** Called with the duration, which the player only knows after the clip has started to play. */
  onDurationKnown: (seconds: number) => void
  onTimeChanged: (seconds: number) => void
  onSeek: () => void
}

/**
 * Progress bar of a clip. The reader can tap it or drag sideways to seek. Vertical swipes are left to the pager. Hidden
 * while the duration is unknown.
 */
export function YouTubeProgressBar(props: YouTubeProgressBarProps) {
  const { player, onDurationKnown, onTimeChanged, onSeek } = props
  const [duration, setDuration] = useState(0)
  const [isTouched, setTouched] = useState(false)
  const [responsesToIgnore, setResponsesToIgnore] = useState(0)
  const progress = useSharedValue(0)
  /** Width of the bar. An estimate until the bar has been measured. */
  const width = useSharedValue(400)

  const handleDuration = useEffectEvent((seconds: number) => {
    setDuration(seconds)
    if (seconds > 0) onDurationKnown(seconds)
  })
  const handleTime = useEffectEvent((time: number) => {
    if (time <= 0 && responsesToIgnore > 0) return setResponsesToIgnore(responsesToIgnore - 1)
    setResponsesToIgnore(0)
    if (duration > 0) progress.set(time / duration)
    onTimeChanged(time)
  })

  useEffect(() => {
    if (isTouched) return
    let isOver = false
    async function watch() {
      while (!isOver) {
        try {
          handleDuration(await player.getDuration())
          await wait(POLL_INTERVAL_MS)
          const time = isOver ? 0 : await player.getCurrentTime()
          if (!isOver) handleTime(time)
        } catch {
          // If the YouTube player does not respond, the progress bar keeps its position.
        }
      }
    }
    void watch()
    return () => {
      isOver = true
    }
  }, [player, isTouched])

  function seek(share: number) {
    setResponsesToIgnore(MAX_IGNORED_RESPONSES)
    player.seekTo(share * duration)
    onSeek()
  }

  const moveTo = (x: number) => {
    'worklet'
    progress.set(clamp(x / width.get(), 0, 1))
  }
  const finish = ({ x }: { x: number }) => {
    'worklet'
    moveTo(x)
    scheduleOnRN(seek, progress.get())
  }
  const drag = Gesture.Pan()
    .activeOffsetX([-MIN_DRAG, MIN_DRAG])
    .failOffsetY([-MIN_DRAG, MIN_DRAG])
    // While the bar is touched, it must not follow the clip.
    .onBegin(() => scheduleOnRN(setTouched, true))
    .onUpdate(({ x }) => moveTo(x))
    .onEnd(finish)
    .onFinalize(() => scheduleOnRN(setTouched, false))
  // The default duration of half a second is too short for some readers.
  const tap = Gesture.Tap().maxDuration(5000).maxDeltaY(MIN_DRAG).onEnd(finish)

  const fill = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }))
  const thumb = useAnimatedStyle(() => ({ left: `${progress.get() * 100}%` }))

  if (duration === 0) return null
  return (
    <GestureDetector gesture={Gesture.Race(drag, tap)} touchAction="pan-y">
      <View
        testID="video-shorts-progress-bar"
        style={styles.touchArea}
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
      >
        <View style={styles.track}>
          <Animated.View style={[styles.fill, fill]} />
          <Animated.View style={[styles.thumb, thumb]} />
        </View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  touchArea: { width: '100%', height: 36, justifyContent: 'center' },
  track: { width: '100%', height: 6, borderRadius: 3, backgroundColor: 'grey' },
  fill: { height: '100%', borderRadius: 3, backgroundColor: '#FFF' },
  thumb: {
    position: 'absolute',
    top: -6,
    width: 18,
    height: 18,
    marginLeft: -9,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: '#FFF',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
})
