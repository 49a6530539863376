/*
 * Sticks out past the right edge of its parent to bridge the gap to the next column, and ignores
 * touches. Dashes of length 0.1 with round caps come out as dots.
 */
import { View } from 'react-native'
import Svg, { Line, Path } from 'react-native-svg'

const GREY = '#6B7280'

/** Dotted arrow from one time to the next. */
export const HourlyTimelineConnector = ({ testID }: { testID?: string }) => (
  <View testID={testID} className="pointer-events-none absolute -right-[25px] top-1 w-11">
    <Svg width={44} height={6}>
      <Line
        x1={1}
        y1={3}
        x2={38}
        y2={3}
        stroke={GREY}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeDasharray="0.1 4"
      />
      <Path d="M39 0L44 3L39 6Z" fill={GREY} />
    </Svg>
  </View>
)
