import type { Ref } from 'react'
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { InViewContext } from './InViewContext'
import { useInViewArea } from './useInViewArea'

/** A scroll view that tells its content when it comes into view and leaves it (`useInView`). */
export function InViewScrollView({
  ref,
  style,
  ...scrollProps
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const { area, observe, check } = useInViewArea()
  return (
    <View ref={area} style={style} collapsable={false}>
      <InViewContext value={observe}>
        <ScrollView
          ref={ref}
          scrollEventThrottle={200}
          {...scrollProps}
          onScroll={check}
          // The last scroll event may be held back by the throttle.
          onMomentumScrollEnd={check}
          onScrollEndDrag={check}
          onContentSizeChange={check}
          onLayout={check}
        />
      </InViewContext>
    </View>
  )
}
