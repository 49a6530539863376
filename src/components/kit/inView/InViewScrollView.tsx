/*
 * Connects a scroll view to two hooks: one tells the children whether they are visible, the other
 * keeps the content's height behind a fullscreen video. The scroll and size handlers feed both
 * hooks, and the caller's own handlers run after them.
 */
import type { Ref } from 'react'
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { InViewContext } from './InViewContext'
import { CHECK_INTERVAL_MS, useInViewArea } from './useInViewArea'
import { useKeepScrollPosition } from './useKeepScrollPosition'

/** Scroll view whose children can use `useInView` to find out whether they are visible. */
export function InViewScrollView({
  ref,
  style,
  contentContainerStyle,
  onScroll,
  onLayout,
  ...scrollProps
}: Omit<ScrollViewProps, 'onContentSizeChange'> & { ref?: Ref<ScrollView> }) {
  const { area, observe, check, scheduleCheck } = useInViewArea()
  const place = useKeepScrollPosition()
  // The outer view takes the caller's `style`, because its bounds are measured as the visible
  // area. `collapsable={false}` keeps Android from removing this view, which would leave nothing
  // to measure.
  return (
    <View ref={area} style={style} collapsable={false}>
      <InViewContext value={observe}>
        <ScrollView
          ref={ref}
          scrollEventThrottle={CHECK_INTERVAL_MS}
          {...scrollProps}
          style={place.viewStyle}
          contentContainerStyle={[contentContainerStyle, place.contentStyle]}
          onScroll={(event) => {
            scheduleCheck()
            place.handleScroll()
            onScroll?.(event)
          }}
          onContentSizeChange={(width, height) => {
            // Checks at once, since new content can move views in or out of the area without a
            // scroll event.
            check()
            place.handleSizeChange(width, height)
          }}
          onLayout={(event) => {
            check()
            onLayout?.(event)
          }}
        />
      </InViewContext>
    </View>
  )
}
