/*
 * Shows elements as pages of a horizontal list and derives the highlighted dot from the scroll
 * position. Data flows one way: scrolling sets the current index, and the index only colours the
 * dots, so it never moves the list. The row below the pages has room for a component on either
 * side of the dots.
 */
import { useMemo, useState, type ReactElement, type ReactNode } from 'react'
import {
  FlatList,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewProps,
} from 'react-native'
import { pageSnap } from '@/components/kit/pager'
import { generateImageCarouselStyles, type CarouselTheme } from './Carousel.styles'
import { Middot } from './Middot'

/**
 * With a single item, the item is rendered directly, without list or dots. With none, only the
 * bottom row remains.
 */
type CarouselProps = ViewProps & {
  /** One element per page. */
  items: ReactElement[]
  theme?: CarouselTheme
  LeftComponent?: ReactNode
  RightComponent?: ReactNode
}

/**
 * Constant identity keeps the memoized styles valid for carousels without a theme.
 */
const NO_THEME: CarouselTheme = {}
/**
 * Makes a page take touches that none of its children claim, so that they don't go on to a
 * touchable around the carousel.
 */
const claimTouch = () => true

/** Pages to swipe through, with a row of dots that highlights the current page. */
export function Carousel({
  items,
  theme = NO_THEME,
  LeftComponent,
  RightComponent,
  ...viewProps
}: CarouselProps) {
  const styles = useMemo(() => generateImageCarouselStyles(theme), [theme])
  const [current, setCurrent] = useState(0)
  // Rounds to the page that fills most of the view: with a width of 400, an offset of 180 gives
  // 0.45 and page 0, and 220 gives 0.55 and page 1. Before layout, 0 / 0 is NaN, which `|| 0`
  // turns into page 0.
  const showNearest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrent(Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width) || 0)

  return (
    <View {...viewProps}>
      {items.length > 1 ? (
        <FlatList
          testID="carousel_list"
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          data={items}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <View style={pageSnap} onStartShouldSetResponder={claimTouch}>
              {item}
            </View>
          )}
          onScroll={showNearest}
        />
      ) : (
        items[0]
      )}
      <View style={styles.bottomRow}>
        <View style={styles.slot}>{LeftComponent}</View>
        <View style={styles.dots}>
          {items.length > 1 &&
            items.map((_, index) => (
              <Text
                key={index}
                testID="middot_text"
                style={[styles.dot, index === current && styles.selectedDot]}
              >
                {Middot}
              </Text>
            ))}
        </View>
        <View style={styles.slot}>{RightComponent}</View>
      </View>
    </View>
  )
}
