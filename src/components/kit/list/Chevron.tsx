import { View, type ColorValue } from 'react-native'

const ROTATION = { right: '45deg', down: '137deg', up: '315deg' }

type ChevronProps = {
  direction: keyof typeof ROTATION
  size: number
  color: ColorValue
  strokeWidth?: number
}

/** Two sides of a small square, turned. */
export const Chevron = ({ direction, size, color, strokeWidth = 2 }: ChevronProps) => (
  <View
    testID={`chevron-${direction}`}
    style={{
      width: size,
      height: size,
      borderColor: color,
      borderTopWidth: strokeWidth,
      borderRightWidth: strokeWidth,
      transform: [{ rotate: ROTATION[direction] }],
    }}
  />
)
