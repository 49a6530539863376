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

/**
 * The box of the pages ends after the next one: a busy browser lets fast swipes pass the place to stop. What
 * reaches beyond the box has to be clipped, as "hidden" would take the snapping away.
 */
export const boxOf = (count: number, page: number, height: number) =>
  ({ height: Math.min(page + 2, count) * height, overflow: 'clip' }) as unknown as ViewStyle
