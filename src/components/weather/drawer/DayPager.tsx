import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { ForecastDay } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { DailyWeatherSlide } from './DailyWeatherSlide'

/** Height of the weather drawer, unless the screen is too small for it. */
export const SHEET_HEIGHT = 318

type DayPagerProps = {
  days: ForecastDay[]
  page: number
  /** Called with the day of the page that the reader has swiped to. */
  onTurn: (day: ForecastDay) => void
  theme: ApplicationTheme['weatherScreen']['weatherDrawer']
}

/** Horizontal pager with a page and a dot for each day. */
export function DayPager({ days, page, onTurn, theme }: DayPagerProps) {
  const { width } = useWindowDimensions()
  const [height, setHeight] = useState(SHEET_HEIGHT)
  const pages = useRef<ScrollView>(null)
  const showPage = useEffectEvent(() => pages.current?.scrollTo({ x: page * width, animated: false }))
  // A new key remounts the `ScrollView` at the same day: after a rotation, and when midnight removes the first day.
  const key = `${width} ${days[0]?.dayOfWeek}`
  useLayoutEffect(() => showPage(), [key])
  return (
    <>
      <ScrollView
        key={key}
        ref={pages}
        style={styles.pages}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        decelerationRate="fast"
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onScroll={({ nativeEvent }) => {
          // On the web, `ScrollView` can call `onScroll` once more after it has unmounted. All sizes are then 0.
          if (nativeEvent.layoutMeasurement.width === 0) return
          const day = days[Math.round(nativeEvent.contentOffset.x / width)]
          if (day) onTurn(day)
        }}
      >
        {days.map((day, index) => (
          <DailyWeatherSlide
            key={index}
            day={day}
            width={width}
            height={height}
            theme={theme.dailyWeatherSlide}
          />
        ))}
      </ScrollView>
      <View style={styles.dots} testID={Locators.WeatherDrawerCarousel}>
        {days.map((_, index) => (
          <View key={index} style={[styles.dot, index === page && styles.currentDot]} />
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
  dots: {
    position: 'absolute',
    bottom: 32,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: 52,
    pointerEvents: 'none',
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: 'white', opacity: 0.25 },
  currentDot: { opacity: 1 },
})
