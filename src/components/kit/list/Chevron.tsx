import { View, type ColorValue } from 'react-native'

/**
 * The arrow consists of two sides of a rotated square, so an arrow up or down is not centred. `shift` centres it, as a
 * share of the square's size.
 */
const DIRECTIONS = {
  right: { rotate: '45deg', shift: 0 },
  down: { rotate: '137deg', shift: -0.25 },
  up: { rotate: '315deg', shift: 0.25 },
}

type ChevronProps = {
  direction: keyof typeof DIRECTIONS
  size: number
  color: ColorValue
  strokeWidth?: number
}

/** Arrow made of two sides of a small, rotated square. */
export const Chevron = ({ direction, size, color, strokeWidth = 2 }: ChevronProps) => (
  <View
    testID={`chevron-${direction}`}
    style={{
      width: size,
      height: size,
      borderColor: color,
      borderTopWidth: strokeWidth,
      borderRightWidth: strokeWidth,
      transform: [
        { translateY: DIRECTIONS[direction].shift * size },
        { rotate: DIRECTIONS[direction].rotate },
      ],
    }}
  />
)
