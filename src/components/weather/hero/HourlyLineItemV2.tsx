import { useMemo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { ForecastHour } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { textOnSky } from '../textOnSky'
import { WeatherIcon } from '../WeatherIcon'
import { PrecipitationCell } from './PrecipitationCell'

const iconDiameter = 20

type HourlyLineItemV2Props = {
  hourlyForecast: ForecastHour
  precipitationIconUrl: string
  theme: ApplicationTheme['weatherScreen']['weatherHeroV2']['dailyHourlyForecastV2']['hourlyLineItem']
}

export function HourlyLineItemV2({ hourlyForecast, precipitationIconUrl, theme }: HourlyLineItemV2Props) {
  const { twelveHourNum, meridiem, iconUrl, temperatureV2, precipChanceString } = hourlyForecast
  const styles = useMemo(() => styleGenerator(theme), [theme])
  return (
    <View style={styles.row}>
      <Text style={styles.hour}>{twelveHourNum ? `${twelveHourNum} ${meridiem}` : ''}</Text>
      <View style={styles.icon}>
        <WeatherIcon
          url={iconUrl}
          size={iconDiameter}
          color={theme.icon.color}
          testID={Locators.HourlyTemperatureIcon}
        />
      </View>
      <Text style={styles.temperature} testID={Locators.HourlyTemperature}>
        {temperatureV2}
      </Text>
      <PrecipitationCell
        iconUrl={precipitationIconUrl}
        chance={precipChanceString}
        share={1}
        theme={theme.precipChance}
        testID={Locators.HourlyPrecipitation}
      />
    </View>
  )
}

const styleGenerator = (theme: HourlyLineItemV2Props['theme']) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    hour: { flex: 0.8, paddingLeft: 8, fontSize: 16, ...textOnSky, ...theme.hour },
    icon: { flex: 1.7, alignItems: 'center' },
    temperature: { flex: 1, fontSize: 16, ...textOnSky, ...theme.temperature },
  })
