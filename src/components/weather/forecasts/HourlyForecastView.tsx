/*
 * Shows the forecast hours in a horizontal list, each with time, icon and temperature. Other list
 * props pass through to `FlatList`, but the ones set here come later and win. The theme provides
 * one colour for the texts and one for icons and borders.
 */
import { memo, useMemo } from 'react'
import { FlatList, StyleSheet, Text, View, type ColorValue, type FlatListProps } from 'react-native'
import type { ForecastHour } from '@/data/weather'
import { WeatherIcon } from '../WeatherIcon'

const iconDiameter = 28

type HourlyForecastTheme = { fontColor?: ColorValue; accentColor?: ColorValue }

/**
 * The omitted props are set by the view itself. Scroll events are available through
 * `onScrollCallback` instead.
 */
type HourlyForecastViewProps = Omit<FlatListProps<ForecastHour>, 'data' | 'renderItem' | 'onScroll'> & {
  hourlyForecastList: ForecastHour[]
  theme?: HourlyForecastTheme
  onScrollCallback?: FlatListProps<ForecastHour>['onScroll']
}

/**
 * Keeps the default theme identical between renders, so the styles are not generated again.
 */
const NO_THEME: HourlyForecastTheme = {}

export const HourlyForecastView = memo(function HourlyForecastView({
  hourlyForecastList,
  theme = NO_THEME,
  onScrollCallback,
  ...listProps
}: HourlyForecastViewProps) {
  const styles = useMemo(() => generateHourlyForecastStyles(theme), [theme])
  // The key contains the index because a time such as "1 PM" can occur more than once in a longer
  // forecast, and list keys must be unique.
  return (
    <FlatList
      {...listProps}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      data={hourlyForecastList}
      keyExtractor={({ time }, index) => `weather-hourly-forecast-${time}-${index}`}
      renderItem={({ item }) => (
        <View style={styles.hour}>
          <Text style={styles.time}>{item.time}</Text>
          <View style={styles.icon}>
            <WeatherIcon url={item.iconUrl} size={iconDiameter} color={theme.accentColor ?? 'white'} />
          </View>
          <Text style={styles.temperature}>{item.temperature}</Text>
        </View>
      )}
      onScroll={onScrollCallback}
    />
  )
})

/**
 * The defaults also apply when a theme sets only one of the colours.
 */
const generateHourlyForecastStyles = ({ fontColor = 'white', accentColor = 'white' }: HourlyForecastTheme) =>
  StyleSheet.create({
    hour: {
      alignItems: 'center',
      margin: 10,
      paddingHorizontal: 5,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: accentColor,
    },
    time: { color: fontColor, fontSize: 16 },
    icon: { marginTop: 20, marginBottom: 15 },
    temperature: { color: fontColor, fontSize: 18, fontWeight: 'bold' },
  })
