/*
 * Shows a tab bar above two lists of forecast rows, one for days and one for hours. Both lists
 * come from one hook and are cut to a fixed length, and one local flag decides which of them is
 * visible. Switching tabs changes just that flag and the styles that depend on it, not the row
 * elements. A tap on a day passes its whole data object to the parent, while the hourly rows have
 * no action.
 */
import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { selectWeatherHeroV2Assets } from '@/config'
import { useAppSelector } from '@/data/hooks'
import type { selectWeatherScreenStrings } from '@/data/strings'
import { useDailyHourlyForecast, type ForecastDay } from '@/data/weather'
import { transparentize } from '@/lib/transparentize'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { DAYS_SHOWN } from '../daysShown'
import { DailyLineItemV2 } from './DailyLineItemV2'
import { HourlyLineItemV2 } from './HourlyLineItemV2'

/**
 * Upper limit: with fewer hours in the data, the list is simply shorter.
 */
const HOURS_SHOWN = 9

type DailyHourlyForecastV2Props = {
  strings: ReturnType<typeof selectWeatherScreenStrings>['weatherHeroV2']['dailyForecastV2']
  theme: ApplicationTheme['weatherScreen']['weatherHeroV2']['dailyHourlyForecastV2']
  /**
   * Applied to both lists, so that they keep the same layout when the reader switches.
   */
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Should keep its identity between renders. It is a dependency of the memoized daily rows, so a
   * new function on each render would rebuild them all.
   */
  onPressDay: (day: ForecastDay) => void
}

/** Forecast of the next days or hours, with a toggle to switch between the two lists. */
export function DailyHourlyForecastV2({
  strings,
  theme,
  containerStyle,
  onPressDay,
}: DailyHourlyForecastV2Props) {
  const { dailyForecastData, hourlyForecastData } = useDailyHourlyForecast()
  const { precipitationPercentageSvg } = useAppSelector(selectWeatherHeroV2Assets)
  // The daily list is visible first. The choice is local state, so it is lost when the component
  // unmounts.
  const [showsHours, setShowsHours] = useState(false)
  const styles = useMemo(() => styleGenerator(theme), [theme])

  // Both lists stay mounted, and their rows are memoized, so that the reader can switch quickly between them.
  const days = useMemo(
    () =>
      dailyForecastData
        .slice(0, DAYS_SHOWN)
        .map((day, index) => (
          <DailyLineItemV2
            key={index}
            dailyForecast={day}
            precipitationIconUrl={precipitationPercentageSvg}
            strings={strings}
            theme={theme.dailyLineItem}
            onPress={() => onPressDay(day)}
          />
        )),
    [dailyForecastData, precipitationPercentageSvg, strings, theme, onPressDay],
  )
  // `showsHours` is deliberately not a dependency here or above: a switch then reuses the same
  // elements, and React can skip rendering the rows again.
  const hours = useMemo(
    () =>
      hourlyForecastData
        .slice(0, HOURS_SHOWN)
        .map((hour, index) => (
          <HourlyLineItemV2
            key={index}
            hourlyForecast={hour}
            precipitationIconUrl={precipitationPercentageSvg}
            theme={theme.hourlyLineItem}
          />
        )),
    [hourlyForecastData, precipitationPercentageSvg, theme],
  )

  // A plain function that returns elements, not a component. A component defined here would have a
  // new identity on each render, and React would remount both tabs. The text grows to at most 14 ×
  // 1.15 = 16.1, because the bar has a fixed height of 34, and a title too long for its half is
  // shrunk to fit.
  const renderTab = (title: string, isSelected: boolean, testID: string, onPress: () => void) => (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      style={[styles.half, isSelected && styles.selectedHalf]}
      testID={testID}
      onPress={onPress}
    >
      <Text maxFontSizeMultiplier={1.15} numberOfLines={1} adjustsFontSizeToFit style={styles.toggleText}>
        {title}
      </Text>
    </Pressable>
  )

  // `hidden` must stay last in the style arrays, so that its `display: 'none'` wins over any
  // `display` in `containerStyle`. The hidden list takes no space but stays mounted.
  return (
    <>
      <View style={styles.toggle} accessibilityRole="tablist">
        {renderTab(strings.sevenDayForecast, !showsHours, Locators.SevenDayForecastToggle, () =>
          setShowsHours(false),
        )}
        {renderTab(strings.hourlyForecast, showsHours, Locators.HourlyForecastToggle, () =>
          setShowsHours(true),
        )}
      </View>
      <View style={[styles.list, containerStyle, showsHours && styles.hidden]}>{days}</View>
      <View style={[styles.list, containerStyle, !showsHours && styles.hidden]}>{hours}</View>
    </>
  )
}

/**
 * The radius of 17 is half the bar's height, which gives round ends. Both halves have a border,
 * transparent unless selected, so the title doesn't shift when the selection changes. Theme values
 * are spread last in `toggleText` and `list` and override the defaults before them.
 */
const styleGenerator = (theme: DailyHourlyForecastV2Props['theme']) =>
  StyleSheet.create({
    toggle: {
      flexDirection: 'row',
      height: 34,
      marginHorizontal: 24,
      borderRadius: 17,
      backgroundColor: transparentize(theme.forecastToggleContainer.backgroundColor, 20),
    },
    half: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 17,
      borderWidth: 1,
      borderColor: 'transparent',
    },
    selectedHalf: { borderColor: 'white' },
    toggleText: { fontSize: 14, fontWeight: 'bold', ...theme.forecastToggleText },
    list: { flexGrow: 1, justifyContent: 'space-between', rowGap: 8, padding: 24, ...theme.container },
    hidden: { display: 'none' },
  })
