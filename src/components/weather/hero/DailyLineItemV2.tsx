import { useMemo } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import type { selectWeatherScreenStrings } from '@/data/strings'
import type { ForecastDay } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { textOnSky } from '../textOnSky'
import { WeatherIcon } from '../WeatherIcon'
import { weekdayOf } from '../weekdayOf'
import { PrecipitationCell } from './PrecipitationCell'

const iconDiameter = 20

type DailyLineItemV2Props = {
  dailyForecast: ForecastDay
  precipitationIconUrl: string
  strings: ReturnType<typeof selectWeatherScreenStrings>['weatherHeroV2']['dailyForecastV2']
  theme: ApplicationTheme['weatherScreen']['weatherHeroV2']['dailyHourlyForecastV2']['dailyLineItem']
  onPress: () => void
}

/** One day; a tap tells more of it. */
export function DailyLineItemV2({
  dailyForecast,
  precipitationIconUrl,
  strings,
  theme,
  onPress,
}: DailyLineItemV2Props) {
  const styles = useMemo(() => styleGenerator(theme), [theme])
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} hitSlop={hitSlop} onPress={onPress}>
      <Text numberOfLines={1} style={styles.day}>
        {weekdayOf(strings, dailyForecast.dayOfWeek)}
      </Text>
      <View style={styles.icon}>
        <WeatherIcon
          url={dailyForecast.iconUrl}
          size={iconDiameter}
          color={theme.icon.color}
          label={dailyForecast.skyText}
          testID={Locators.DailyTemperatureIcon}
        />
      </View>
      <Text style={styles.high} testID={Locators.DailyHighTemp}>
        {dailyForecast.hiTempFStringV2}
      </Text>
      <Text style={styles.low} testID={Locators.DailyLowTemp}>
        {dailyForecast.loTempFStringV2}
      </Text>
      <PrecipitationCell
        iconUrl={precipitationIconUrl}
        chance={dailyForecast.precipChanceString}
        share={2}
        theme={theme.precipChance}
        testID={Locators.DailyPrecipitation}
      />
      <IonIcon name="ellipsis-horizontal" size={iconDiameter} color="white" />
    </TouchableOpacity>
  )
}

const hitSlop = { top: 6, bottom: 6 }

const styleGenerator = (theme: DailyLineItemV2Props['theme']) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    // Wide enough for a Wednesday on a small phone.
    day: { flex: 2.2, minWidth: 86, fontSize: 16, ...textOnSky, ...theme.dayOfWeek },
    icon: { flex: 1.5, alignItems: 'center' },
    high: { flex: 1, fontSize: 16, ...textOnSky, ...theme.hiTemp },
    low: { flex: 1, fontSize: 16, opacity: 0.8, ...textOnSky, ...theme.loTemp },
  })
