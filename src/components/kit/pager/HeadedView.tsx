import { useRef } from 'react'
import { InViewScrollView } from '../inView'
import type { HeadedViewProps } from './types'
import { computeScrollClamp, computeShortsIndex, computeSnapTarget, isInShortsSection } from './snapping'

/** A scroll view with a header that scrolls freely and pages below it that rest at the top. */
export function HeadedView({
  ref,
  headerHeight,
  itemHeight,
  maxIdx,
  onFinger,
  onTurn,
  onRest,
  onScroll,
  ...view
}: HeadedViewProps) {
  /** How a finger took hold of the pages; none while it does not. */
  const drag = useRef<{ dragStartOffset: number; startIdx: number; startHeight: number }>(undefined)
  return (
    <InViewScrollView
      {...view}
      ref={ref}
      style={{ flex: 1 }}
      // More follows where the pages within reach end.
      overScrollMode="never"
      onScrollBeginDrag={({ nativeEvent }) => {
        const { y } = nativeEvent.contentOffset
        // A phone rounds the place of the first page to its own dots.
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
            // The header may have grown under the finger.
            dragStartOffset: drag.current.dragStartOffset + headerHeight - drag.current.startHeight,
            endY: nativeEvent.contentOffset.y,
            rawVelocityY: nativeEvent.velocity?.y ?? 0,
            maxIdx,
            headerHeight,
            itemHeight,
          })
        drag.current = undefined
        if (target?.shouldSnap) onTurn(target.targetIdx)
        onFinger(false)
      }}
      onMomentumScrollEnd={({ nativeEvent }) => onRest(nativeEvent.contentOffset.y)}
    />
  )
}
