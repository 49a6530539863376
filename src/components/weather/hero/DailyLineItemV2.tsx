/*
 * Lays out one day as a row of cells: weekday, sky icon, high, low, chance of precipitation and an
 * ellipsis. Each cell has a base width and a share of the free space, and since these don't depend
 * on the day's texts, the columns line up from row to row. Window width and font scale together
 * decide whether the weekday is written in full.
 */
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import type { selectWeatherScreenStrings } from '@/data/strings'
import type { ForecastDay } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { WeatherIcon } from '../WeatherIcon'
import { weekdayOf } from '../weekdayOf'
import { PrecipitationCell } from './PrecipitationCell'
import { TextCell, useTextScale } from './TextCell'

const iconDiameter = 20
/** In a narrower window, or with a larger font, there is no room for "Wednesday", so weekdays are abbreviated. */
const MIN_WIDTH_FOR_FULL_NAMES = 300

type DailyLineItemV2Props = {
  dailyForecast: ForecastDay
  precipitationIconUrl: string
  strings: ReturnType<typeof selectWeatherScreenStrings>['weatherHeroV2']['dailyForecastV2']
  theme: ApplicationTheme['weatherScreen']['weatherHeroV2']['dailyHourlyForecastV2']['dailyLineItem']
  onPress: () => void
}

/** Row with the forecast of one day. A tap on it shows more details. */
export function DailyLineItemV2({
  dailyForecast,
  precipitationIconUrl,
  strings,
  theme,
  onPress,
}: DailyLineItemV2Props) {
  // Dividing by the font scale gives the width in terms of normal-sized text. A window of 360 has
  // room at scale 1, but at scale 1.3 it counts as about 277, and "Wednesday" becomes "Wed".
  const hasRoomForNames = useWindowDimensions().width / useTextScale() >= MIN_WIDTH_FOR_FULL_NAMES
  const weekday = weekdayOf(strings, dailyForecast.dayOfWeek)
  // The label keeps the full weekday for screen readers even when the visible text is cut to three
  // letters. The cell's base width changes along with the text, from 86 to 36.
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} hitSlop={hitSlop} onPress={onPress}>
      <TextCell width={hasRoomForNames ? 86 : 36} share={2.2} aria-label={weekday} style={theme.dayOfWeek}>
        {hasRoomForNames ? weekday : weekday.slice(0, 3)}
      </TextCell>
      <View style={styles.icon}>
        <WeatherIcon
          url={dailyForecast.iconUrl}
          size={iconDiameter}
          color={theme.icon.color}
          label={dailyForecast.skyText}
          testID={Locators.DailyTemperatureIcon}
        />
      </View>
      <TextCell width={34} share={1} style={theme.hiTemp} testID={Locators.DailyHighTemp}>
        {dailyForecast.hiTempFStringV2}
      </TextCell>
      <TextCell width={34} share={1} style={theme.loTemp} testID={Locators.DailyLowTemp}>
        {dailyForecast.loTempFStringV2}
      </TextCell>
      <PrecipitationCell
        share={2}
        iconUrl={precipitationIconUrl}
        chance={dailyForecast.precipChanceString}
        theme={theme.precipChance}
        testID={Locators.DailyPrecipitation}
      />
      <IonIcon name="ellipsis-horizontal" size={iconDiameter} color="white" />
    </TouchableOpacity>
  )
}

/**
 * Extends the touch area into the gaps between rows, which are 8 high by default in
 * `DailyHourlyForecastV2`.
 */
const hitSlop = { top: 6, bottom: 6 }

/**
 * The shares of a row add up to 2.2 + 1.5 + 1 + 1 + 2 = 7.7, and the ellipsis has none. Of 77 free
 * units, the weekday gets 22, the icon 15, each temperature 10 and the precipitation 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { flexGrow: 1.5, flexBasis: iconDiameter, alignItems: 'center' },
})
