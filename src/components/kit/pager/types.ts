import type { RefObject } from 'react'
import type { ScrollView, ScrollViewProps } from 'react-native'

export type PagingViewProps = ScrollViewProps & {
  ref: RefObject<ScrollView | null>
  /**
   * Called with true when a finger takes hold of the pages, and with false when it is lifted. `y` is the current scroll
   * position, which may be newer than in the last `onScroll`.
   */
  onFinger: (isDown: boolean, y?: number) => void
  /** Called when the pages have stopped moving, even between two pages. */
  onSettled: (y: number) => void
}

export type HeadedViewProps = PagingViewProps & {
  headerHeight: number
  itemHeight: number
  /** Index of the last page. */
  maxIdx: number
  /** Called after a drag, with the index of the page that has to move to the top. */
  onSnap: (index: number) => void
}

export type PageSteps = {
  /** Called when the wheel or a key requests the next page (1) or the previous page (-1). */
  onStep: (step: 1 | -1) => void
  /** Whether a step in this direction scrolls the header. If so, the browser handles the wheel or the key. */
  isFree: (step: 1 | -1) => boolean
}
