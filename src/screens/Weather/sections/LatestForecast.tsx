/*
 * Shows the place and the written forecast below a heading. The text is HTML from the weather
 * model or, failing that, one built from the daily forecast. A press on a link in it is logged and
 * then opened through the app's navigation.
 */
import { useMemo } from 'react'
import { StyleSheet, Text } from 'react-native'
import { generateLatestForecastRichText, LatestForecastView, SectionHeading } from '@/components/weather'
import { selectPropertyConfigId } from '@/config'
import {
  selectCity,
  selectDailyForecast,
  selectLatestForecastHtmlRichText,
  selectStateAbbreviation,
  type WeatherModel,
} from '@/data/weather'
import { openLink, SCREENS } from '@/navigation'
import { Events4, getAnalytics4 } from '@/services/analytics'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'

type LatestForecastProps = {
  weatherModel: WeatherModel
  heading: string
  theme: ApplicationTheme['weatherScreen']['latestForecast']
}

/**
 * Logging starts first but is not awaited, so a slow analytics call does not delay the link.
 */
function openForecastLink(url: string) {
  void getAnalytics4().logEvent(
    Events4.InContentClick,
    { station: selectPropertyConfigId(), screen: url, screen_type: SCREENS.WEATHER },
    { click_url: url },
  )
  openLink(url)
}

/** Forecast in words. If the service sends no text, generates a text from the daily forecast. */
export function LatestForecast({ weatherModel, heading, theme }: LatestForecastProps) {
  // With `||`, an empty text is replaced just like a missing one. The memo keeps the same `source`
  // object until the model changes, so other renders do not hand the view a new source.
  const source = useMemo(
    () => ({
      html:
        selectLatestForecastHtmlRichText(weatherModel) ||
        generateLatestForecastRichText(selectDailyForecast(weatherModel)),
    }),
    [weatherModel],
  )
  // Empty parts are dropped before joining: "Port Alden" and "OH" give "Port Alden, OH", while a
  // missing state gives "Port Alden" without a comma.
  return (
    <>
      <SectionHeading testID="latestForecastLabel">{heading}</SectionHeading>
      <Text style={[styles.place, theme.header]} testID={Locators.LatestForecastLocation}>
        {[selectCity(weatherModel), selectStateAbbreviation(weatherModel)].filter(Boolean).join(', ')}
      </Text>
      <LatestForecastView
        source={source}
        theme={theme}
        onLinkPress={openForecastLink}
        testID="latestForecast"
      />
    </>
  )
}

const styles = StyleSheet.create({
  place: { marginHorizontal: 16, marginBottom: 12, fontSize: 16, fontWeight: '600' },
})
