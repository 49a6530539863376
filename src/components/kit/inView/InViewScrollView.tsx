import { useRef, type Ref } from 'react'
import { ScrollView, View, type ScrollViewProps } from 'react-native'
import { InViewContext } from './InViewContext'
import { useInViewArea } from './useInViewArea'
import { useKeptPlace } from './useKeptPlace'

/** While the content moves, it is looked at after so many milliseconds each. */
const PAUSE = 200

/** A scroll view that tells its content when it comes into view and leaves it (`useInView`). */
export function InViewScrollView({
  ref,
  style,
  contentContainerStyle,
  onScroll,
  onLayout,
  ...scrollProps
}: Omit<ScrollViewProps, 'onContentSizeChange'> & { ref?: Ref<ScrollView> }) {
  const { area, observe, check } = useInViewArea()
  const place = useKeptPlace()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Always after a scroll event, never with it: the last one may be held back by the throttle.
  const checkSoon = () => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined
      check()
    }, PAUSE)
  }
  return (
    <View ref={area} style={style} collapsable={false}>
      <InViewContext value={observe}>
        <ScrollView
          ref={ref}
          scrollEventThrottle={PAUSE}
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
