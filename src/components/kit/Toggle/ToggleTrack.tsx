/*
 * Draws the moving part of a toggle as one row that slides sideways. The target offset depends on
 * value and pillWidth; a spring moves a derived value to it, and the animated style limits that
 * value before it reaches the view.
 */
import { Text, View } from 'react-native'
import Animated, { clamp, useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated'
import { tv } from 'tailwind-variants'

const toggleTrack = tv({
  slots: {
    track: 'h-6 flex-row items-center',
    left: 'ml-[5px] h-full max-w-[35%] flex-1 items-start justify-center pl-1',
    right: 'h-full flex-1 items-start justify-center px-1',
    label: 'text-[9px] font-semibold uppercase tracking-normal text-background',
    thumb: 'aspect-square h-[83%] rounded-full bg-background',
  },
})

const OFFSET_WHILE_ON = -2
/** While off, the track is moved left until the thumb is at the left edge of the pill. */
const getOffsetWhileOff = (pillWidth: number) => -pillWidth + 0.07 * pillWidth + 17 - 2

export type ToggleTrackProps = {
  value: boolean
  pillWidth: number
  gutterLeft: string
  gutterRight: string
  duration: number
  containerClassName?: string
  gutterTextClassName?: string
  thumbClassName?: string
  testID?: string
}

/** Row with a label, the thumb and the other label. It is twice as wide as the pill and slides inside it. */
export function ToggleTrack({
  value,
  pillWidth,
  gutterLeft,
  gutterRight,
  duration,
  containerClassName,
  gutterTextClassName,
  thumbClassName,
  testID,
}: ToggleTrackProps) {
  const classes = toggleTrack()
  // Both labels share these props. Font scaling is off because the row has a fixed height.
  const labelProps = {
    className: classes.label({ className: gutterTextClassName }),
    numberOfLines: 1,
    allowFontScaling: false,
  }

  // For a pill 60 wide, this is -60 + 4.2 + 17 - 2 = -40.8, so the row travels between -40.8 and
  // -2.
  const farthest = getOffsetWhileOff(pillWidth)
  const offset = useDerivedValue(() => withSpring(value ? OFFSET_WHILE_ON : farthest, { duration }))
  // A spring can overshoot, so the clamp stops the row at both ends. At width 0, farthest would be
  // 15, which is greater than the upper bound of -2, so that case skips the clamp.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: pillWidth > 0 ? clamp(offset.value, farthest, OFFSET_WHILE_ON) : 0 }],
  }))

  return (
    <Animated.View testID={testID} style={[{ width: pillWidth * 2 }, slide]}>
      <View className={classes.track({ className: containerClassName })}>
        <View className={classes.left()}>
          <Text {...labelProps}>{gutterLeft}</Text>
        </View>
        <View className={classes.thumb({ className: thumbClassName })} />
        <View className={classes.right()}>
          <Text {...labelProps}>{gutterRight}</Text>
        </View>
      </View>
    </Animated.View>
  )
}
