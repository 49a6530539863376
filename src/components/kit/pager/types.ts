import type { RefObject } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

export type PagingViewProps = ScrollViewProps & {
  ref: RefObject<ScrollView | null>
  /** A finger takes hold of the pages, or lets go. `y` is more recent than the last scroll event. */
  onFinger: (isDown: boolean, y?: number) => void
  /** Nothing moves any more, wherever that is. */
  onRest: (y: number) => void
}

export type HeadedViewProps = PagingViewProps & {
  headerHeight: number
  itemHeight: number
  /** Of the last page. */
  maxIdx: number
  /** A finger has let go, and this page is to come to the top. */
  onTurn: (index: number) => void
}

export type PageSteps = {
  /** Wheel or keys ask for the next page (1) or the one before (-1). */
  onStep: (step: 1 | -1) => void
  /** Whether the browser itself scrolls that way from here. */
  isFree: (step: 1 | -1) => boolean
}
