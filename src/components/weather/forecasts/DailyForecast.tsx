/*
 * Lists the forecast days as rows with weekday, icon, high and low temperature. The list passes
 * the strings and its part of the theme to each row, which puts theme styles after its own so that
 * they win.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import type { selectWeatherScreenStrings } from '@/data/strings'
import type { ForecastDay } from '@/data/weather'
import { WeatherIcon } from '../WeatherIcon'
import { weekdayOf } from '../weekdayOf'

const iconDiameter = 28

type DailyForecastTheme = {
  container?: ViewStyle
  /**
   * Only the `color` of `icon` is used. It is passed to the icon as a prop, not as a style.
   */
  dailyLineItem?: { dayOfWeek?: TextStyle; icon?: TextStyle; hiTemp?: TextStyle; loTemp?: TextStyle }
}

type DailyForecastProps = {
  dailyForecastData: ForecastDay[]
  strings: ReturnType<typeof selectWeatherScreenStrings>['dailyForecast']
  theme?: DailyForecastTheme
  /**
   * Applied last, so it overrides `theme.container` as well as the default list style.
   */
  containerStyle?: StyleProp<ViewStyle>
}

export const DailyForecast = ({
  dailyForecastData,
  strings,
  theme = {},
  containerStyle,
}: DailyForecastProps) => (
  <View style={[styles.list, theme.container, containerStyle]}>
    {dailyForecastData.map((day, index) => (
      <DailyLineItem key={index} day={day} strings={strings} theme={theme.dailyLineItem} />
    ))}
  </View>
)

type DailyLineItemProps = Pick<DailyForecastProps, 'strings'> & {
  day: ForecastDay
  theme?: DailyForecastTheme['dailyLineItem']
}

/**
 * The default for `theme` is needed because `dailyLineItem` is optional in the theme of the list.
 */
const DailyLineItem = ({ day, strings, theme = {} }: DailyLineItemProps) => (
  <View style={styles.row} testID="daily-line-item">
    <Text style={[styles.text, styles.day, theme.dayOfWeek]}>{weekdayOf(strings, day.dayOfWeek)}</Text>
    <View style={styles.icon}>
      <WeatherIcon url={day.iconUrl} size={iconDiameter} color={theme.icon?.color ?? 'white'} />
    </View>
    <Text style={[styles.text, styles.high, theme.hiTemp]}>{day.hiTempFString}</Text>
    <Text style={[styles.text, styles.low, theme.loTemp]}>{day.loTempFString}</Text>
  </View>
)

/**
 * The flex values divide each row into 19 shares, so the columns line up across rows whatever
 * their texts. In a row 420 wide, the padding leaves 380, and the columns get 140, 100, 80 and 60.
 */
const styles = StyleSheet.create({
  list: {
    width: '100%',
    paddingVertical: 5,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: 'white',
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20, paddingVertical: 3 },
  text: { color: 'white', fontSize: 16 },
  day: { flex: 7 },
  icon: { flex: 5, alignItems: 'center' },
  high: { flex: 4, textAlign: 'right' },
  low: { flex: 3, textAlign: 'right', color: '#A6A6A6' },
})
