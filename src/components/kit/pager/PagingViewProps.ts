import type { Ref } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

export type PagingViewProps = ScrollViewProps & {
  ref: Ref<ScrollView>
  /** A finger takes hold of the pages, or lets go. */
  onFinger: (isDown: boolean) => void
}
