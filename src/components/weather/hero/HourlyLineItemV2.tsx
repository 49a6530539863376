/*
 * Lays out one hour as a row of time, sky icon, temperature and chance of precipitation. It builds
 * on the same cells as the daily row, with base widths and shares of its own, and doesn't react to
 * taps.
 */
import { StyleSheet, View } from 'react-native'
import type { ForecastHour } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { WeatherIcon } from '../WeatherIcon'
import { PrecipitationCell } from './PrecipitationCell'
import { TextCell } from './TextCell'

const iconDiameter = 20

type HourlyLineItemV2Props = {
  hourlyForecast: ForecastHour
  precipitationIconUrl: string
  theme: ApplicationTheme['weatherScreen']['weatherHeroV2']['dailyHourlyForecastV2']['hourlyLineItem']
}

export function HourlyLineItemV2({ hourlyForecast, precipitationIconUrl, theme }: HourlyLineItemV2Props) {
  const { twelveHourNum, meridiem, iconUrl, temperatureV2, precipChanceString } = hourlyForecast
  // An hour without a number, or with 0, gets an empty text instead of a stray "undefined" or a
  // lone "PM". The cell itself stays, because the other columns would move to the left without it.
  return (
    <View style={styles.row}>
      <TextCell width={52} share={0.8} style={theme.hour}>
        {twelveHourNum ? `${twelveHourNum} ${meridiem}` : ''}
      </TextCell>
      <View style={styles.icon}>
        <WeatherIcon
          url={iconUrl}
          size={iconDiameter}
          color={theme.icon.color}
          testID={Locators.HourlyTemperatureIcon}
        />
      </View>
      <TextCell width={34} share={1} style={theme.temperature} testID={Locators.HourlyTemperature}>
        {temperatureV2}
      </TextCell>
      <PrecipitationCell
        share={1}
        iconUrl={precipitationIconUrl}
        chance={precipChanceString}
        theme={theme.precipChance}
        testID={Locators.HourlyPrecipitation}
      />
    </View>
  )
}

/**
 * The shares add up to 0.8 + 1.7 + 1 + 1 = 4.5, so 45 free units are split into 8, 17, 10 and 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  icon: { flexGrow: 1.7, flexBasis: iconDiameter, alignItems: 'center' },
})
