import { useState } from 'react'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import type { ForecastDay } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { DailyWeatherSlide } from './DailyWeatherSlide'

/** Where the screen has room for it. */
export const SHEET_HEIGHT = 318

type DayPagerProps = {
  days: ForecastDay[]
  firstDay: number
  theme: ApplicationTheme['weatherScreen']['weatherDrawer']
}

/** Pages through the days; a dot for each tells where the reader is. */
export function DayPager({ days: daysAtOpening, firstDay, theme }: DayPagerProps) {
  // At midnight the first one goes, and each page would show the next day.
  const [days] = useState(daysAtOpening)
  const { width } = useWindowDimensions()
  const [page, setPage] = useState(firstDay)
  const [height, setHeight] = useState(SHEET_HEIGHT)
  return (
    <>
      <FlatList
        // A turned screen begins anew on the same day.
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
