import { ScrollView, type ViewStyle } from 'react-native'
import type { PagingViewProps } from './types'

/** A scroll view that rests at whole pages only. */
export const PagingView = ({ onFinger, onRest, ...view }: PagingViewProps) => (
  <ScrollView
    pagingEnabled
    onScrollBeginDrag={() => onFinger(true)}
    onScrollEndDrag={() => onFinger(false)}
    onMomentumScrollEnd={({ nativeEvent }) => onRest(nativeEvent.contentOffset.y)}
    {...view}
  />
)

export const pageSnap: ViewStyle = {}

/** A swipe never passes a page. */
export const stopsAtPages = true
/** Around the pages within reach. */
export const pageBox: ViewStyle = {}
export const belowHeader: ViewStyle = {}
