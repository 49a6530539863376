import { ScrollView, type ViewStyle } from 'react-native'
import type { PagingViewProps } from './PagingViewProps'

/** A scroll view that rests at whole pages only. */
export const PagingView = ({ onFinger, ...view }: PagingViewProps) => (
  <ScrollView
    pagingEnabled
    onScrollBeginDrag={() => onFinger(true)}
    onScrollEndDrag={() => onFinger(false)}
    {...view}
  />
)

export const pageSnap: ViewStyle = {}

/** The box of all pages. */
export const boxOf = (count: number, _page: number, height: number): ViewStyle => ({ height: count * height })
