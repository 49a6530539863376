/*
 * Passes today's sunrise and sunset to the sun display, along with the moment to show. That moment
 * is kept in state and replaced when the reader returns, which moves the sun without new weather
 * data.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useOnReturn } from '@/components/kit/useOnReturn'
import { SectionHeading, SunsetUi } from '@/components/weather'
import { selectWeatherHeroV2Assets } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectDailyForecast, type WeatherModel } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'

type SunsetProps = {
  weatherModel: WeatherModel
  heading: string
  theme: ApplicationTheme['weatherScreen']['sunsetUi']
}

/** Shows the sun's position. Updates whenever the reader opens the screen or returns to it. */
export function Sunset({ weatherModel, heading, theme }: SunsetProps) {
  const { sunnySvg } = useAppSelector(selectWeatherHeroV2Assets)
  // The time does not advance by itself while the screen stays open.
  const [at, setAt] = useState(() => new Date())
  // `useCallback` keeps the handler the same between renders.
  useOnReturn(useCallback(() => setAt(new Date()), []))
  // The first day counts as today. With an empty forecast `today` is undefined, and the display
  // gets undefined times.
  const [today] = selectDailyForecast(weatherModel)
  return (
    <View style={styles.block} testID={Locators.SunsetUi}>
      <SectionHeading>{heading}</SectionHeading>
      <SunsetUi
        sunrise={today?.sunrise}
        sunset={today?.sunset}
        at={at}
        sunsetUiIcon={sunnySvg}
        theme={theme}
      />
    </View>
  )
}

/**
 * The block keeps this minimum height even if the sun times are missing.
 */
const styles = StyleSheet.create({ block: { minHeight: 230 } })
