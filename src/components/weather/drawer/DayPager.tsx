import { useState } from 'react'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { ForecastDay } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { DailyWeatherSlide } from './DailyWeatherSlide'

/** Height of the weather drawer, unless the screen is too small for it. */
export const SHEET_HEIGHT = 318

type DayPagerProps = {
  days: ForecastDay[]
  firstDay: number
  theme: ApplicationTheme['weatherScreen']['weatherDrawer']
}

/** Horizontal pager with a page and a dot for each day. */
export function DayPager({ days: initialDays, firstDay, theme }: DayPagerProps) {
  // Keep the initial days. At midnight, the first day is removed from the prop, and each page would show the next day.
  const [days] = useState(initialDays)
  const { width } = useWindowDimensions()
  const [page, setPage] = useState(firstDay)
  const [height, setHeight] = useState(SHEET_HEIGHT)
  return (
    <>
      <FlatList
        // When the screen is rotated, the list remounts with the new page width, at the same day.
        key={width}
        style={styles.pages}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        decelerationRate="fast"
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        data={days}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={days.length}
        initialScrollIndex={page}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
        renderItem={({ item }) => (
          <DailyWeatherSlide day={item} width={width} height={height} theme={theme.dailyWeatherSlide} />
        )}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      />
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
