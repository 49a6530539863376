import { useRef } from 'react'
import { InViewScrollView } from '../inView'
import type { HeadedViewProps } from './types'
import { computeScrollClamp, computeShortsIndex, computeSnapTarget, isInShortsSection } from './snapping'

/** Scroll view with a header that scrolls freely, and pages below it that snap to the top. */
export function HeadedView({
  ref,
  headerHeight,
  itemHeight,
  maxIdx,
  onFinger,
  onSnap,
  onSettled,
  onScroll,
  ...view
}: HeadedViewProps) {
  /** State at the start of the current drag. Undefined if no finger drags the pages. */
  const drag = useRef<{ dragStartOffset: number; startIdx: number; startHeight: number }>(undefined)
  return (
    <InViewScrollView
      {...view}
      ref={ref}
      style={{ flex: 1 }}
      // The content grows when the reader gets near its end, so don't show Android's overscroll effect there.
      overScrollMode="never"
      onScrollBeginDrag={({ nativeEvent }) => {
        const { y } = nativeEvent.contentOffset
        // Android rounds the position of the first page to physical pixels, so allow a difference of one point.
        drag.current = isInShortsSection(y + 1, headerHeight)
          ? {
              dragStartOffset: y,
              startIdx: computeShortsIndex(y, headerHeight, itemHeight),
              startHeight: headerHeight,
            }
          : undefined
        onFinger(true, y)
      }}
      onScroll={(event) => {
        onScroll?.(event)
        if (!drag.current) return
        const { y } = event.nativeEvent.contentOffset
        const hold = computeScrollClamp(y, drag.current.startIdx, headerHeight, itemHeight)
        if (hold.clamped) ref.current?.scrollTo({ y: hold.offset, animated: false })
      }}
      onScrollEndDrag={({ nativeEvent }) => {
        const target =
          drag.current &&
          computeSnapTarget({
            ...drag.current,
            // If the header has grown during the drag, the pages have moved down by the same distance.
            dragStartOffset: drag.current.dragStartOffset + headerHeight - drag.current.startHeight,
            endY: nativeEvent.contentOffset.y,
            rawVelocityY: nativeEvent.velocity?.y ?? 0,
            maxIdx,
            headerHeight,
            itemHeight,
          })
        drag.current = undefined
        if (target?.shouldSnap) onSnap(target.targetIdx)
        onFinger(false)
      }}
      onMomentumScrollEnd={({ nativeEvent }) => onSettled(nativeEvent.contentOffset.y)}
    />
  )
}
