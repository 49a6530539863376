import { useEffect, useRef } from 'react'
import { Pressable, View } from 'react-native'
import { tv } from 'tailwind-variants'
import { useComponentSize } from '../useComponentSize'
import { ToggleTrack, type ToggleTrackProps } from './ToggleTrack'

const pill = tv({ base: 'overflow-hidden rounded-full bg-cta' })

export const getTogglePillWidth = (platform: string) => (platform === 'ios' ? 86 : 82)

type ToggleProps = Omit<ToggleTrackProps, 'pillWidth' | 'duration'> & {
  /** Has to change `value`: the toggle has no state of its own. */
  onPress: () => void
  /** Duration of the track's spring animation, in milliseconds. */
  duration?: number
  /** Receives the position of the toggle in the window. */
  setToggleCoords?: (coords: { x: number; y: number }) => void
}

/** Pill-shaped switch. Shows one of two labels beside its thumb, depending on `value`. */
export function Toggle({ onPress, setToggleCoords, duration = 500, ...trackProps }: ToggleProps) {
  const { value, gutterLeft, containerClassName } = trackProps
  const pillRef = useRef<View>(null)
  const { size, onLayout } = useComponentSize()

  useEffect(() => {
    if (size.width === 0 || !setToggleCoords) return
    // Wait for the next frame, because `measureInWindow` can't return the pill's new position before that.
    const frame = requestAnimationFrame(() =>
      pillRef.current?.measureInWindow((x, y) => {
        if (x !== undefined && y > 0) setToggleCoords({ x, y })
      }),
    )
    return () => cancelAnimationFrame(frame)
  }, [size.width, setToggleCoords])

  return (
    <Pressable
      // Without an id, the app would ignore the second of two quick taps if the first tap remounts the toggle.
      id={trackProps.testID}
      accessibilityRole="switch"
      // Screen readers announce the state separately, so the label is the same in both states.
      accessibilityLabel={gutterLeft}
      aria-checked={value}
      hitSlop={10}
      onPress={onPress}
    >
      <View
        ref={pillRef}
        className={pill({ className: containerClassName })}
        style={{ width: getTogglePillWidth('android') }}
        onLayout={onLayout}
      >
        {/* Remount the track when its width is known. Otherwise the track would slide into place. */}
        <ToggleTrack key={size.width} {...trackProps} duration={duration} pillWidth={size.width} />
      </View>
    </Pressable>
  )
}
