import type { Ref } from 'react'
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { InViewContext } from './InViewContext'
import { CHECK_PAUSE, useInViewArea } from './useInViewArea'
import { useKeptPlace } from './useKeptPlace'

/** Scroll view whose children can use `useInView` to find out whether they are visible. */
export function InViewScrollView({
  ref,
  style,
  contentContainerStyle,
  onScroll,
  onLayout,
  ...scrollProps
}: Omit<ScrollViewProps, 'onContentSizeChange'> & { ref?: Ref<ScrollView> }) {
  const { area, observe, check, checkSoon } = useInViewArea()
  const place = useKeptPlace()
  return (
    <View ref={area} style={style} collapsable={false}>
      <InViewContext value={observe}>
        <ScrollView
          ref={ref}
          scrollEventThrottle={CHECK_PAUSE}
          {...scrollProps}
          style={place.viewStyle}
          contentContainerStyle={[contentContainerStyle, place.contentStyle]}
          onScroll={(event) => {
            checkSoon()
            place.noteScroll()
            onScroll?.(event)
          }}
          onContentSizeChange={(width, height) => {
            check()
            place.noteSize(width, height)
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
