import { useEffect, useRef } from 'react'
import { Pressable, View } from 'react-native'
import { tv } from 'tailwind-variants'
import { useComponentSize } from '../useComponentSize'
import { ToggleTrack, type ToggleTrackProps } from './ToggleTrack'

const pill = tv({ base: 'overflow-hidden rounded-full bg-cta' })

export const getTogglePillWidth = (platform: string) => (platform === 'ios' ? 86 : 82)

type ToggleProps = Omit<ToggleTrackProps, 'pillWidth' | 'duration'> & {
  /** The caller changes `value`. */
  onPress: () => void
  /** How long the track springs, in milliseconds. */
  duration?: number
  /** Receives the pill's place in the window. */
  setToggleCoords?: (coords: { x: number; y: number }) => void
}

/** A pill with two labels, of which it shows one beside its thumb. */
export function Toggle({ onPress, setToggleCoords, duration = 500, ...trackProps }: ToggleProps) {
  const { value, gutterLeft, containerClassName } = trackProps
  const pillRef = useRef<View>(null)
  const { size, onLayout } = useComponentSize()

  useEffect(() => {
    if (size.width === 0 || !setToggleCoords) return
    // The frame after the layout: only then does the window know the pill's place.
    const frame = requestAnimationFrame(() =>
      pillRef.current?.measureInWindow((x, y) => {
        if (x !== undefined && y > 0) setToggleCoords({ x, y })
      }),
    )
    return () => cancelAnimationFrame(frame)
  }, [size.width, setToggleCoords])

  return (
    <Pressable
      // What it changes may be drawn anew around it, and it can be pressed again at once.
      id={trackProps.testID}
      accessibilityRole="switch"
      // On or off is told apart from the name, which therefore stays.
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
        {/* Made anew once the pill is measured, so that the track starts at rest. */}
        <ToggleTrack key={size.width} {...trackProps} duration={duration} pillWidth={size.width} />
      </View>
    </Pressable>
  )
}
