import { ScrollView, type ViewStyle } from 'react-native'
import type { PagingViewProps } from './PagingViewProps'

/** A browser's scroll views tell nothing of drags. */
export const PagingView = ({ onFinger, ...view }: PagingViewProps) => (
  <ScrollView
    style={pages}
    onTouchStart={() => onFinger(true)}
    onTouchEnd={() => onFinger(false)}
    onTouchCancel={() => onFinger(false)}
    {...view}
  />
)

const pages = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle
/** A fast swipe stops at the next page, too. */
export const pageSnap = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle
