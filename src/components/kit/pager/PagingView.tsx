import { ScrollView, type ViewStyle } from 'react-native'
import type { PagingViewProps } from './types'

/** Scroll view that only stops at whole pages. */
export const PagingView = ({ onFinger, onSettled, ...view }: PagingViewProps) => (
  <ScrollView
    pagingEnabled
    onScrollBeginDrag={() => onFinger(true)}
    onScrollEndDrag={() => onFinger(false)}
    onMomentumScrollEnd={({ nativeEvent }) => onSettled(nativeEvent.contentOffset.y)}
    {...view}
  />
)

export const pageSnap: ViewStyle = {}

/** Whether a swipe always stops at the next page. */
export const stopsAtPages = true
/** Style of the box around the pages. Only the web version needs a style. */
export const pageBox: ViewStyle = {}
export const belowHeader: ViewStyle = {}
