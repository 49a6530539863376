/*
 * Supplies three examples to the kit page, which gathers the `examples` array of the `.tsx` files
 * in this folder. The forecasts run the mock weather data through the selectors and pass the
 * results to the views. The cards take their texts as literals and look up just the icon and the
 * background by weather code. Themes and strings are read from the Redux store, so the examples
 * must render inside its provider.
 */
import { View } from 'react-native'
import { LatestForecastView, WeatherWidget } from '@/components/weather'
import { CurrentForecastView } from '@/components/weather/forecasts/CurrentForecastView'
import { DailyForecast } from '@/components/weather/forecasts/DailyForecast'
import { HourlyForecastView } from '@/components/weather/forecasts/HourlyForecastView'
import { selectWeatherIconMapConfig } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherScreenStrings } from '@/data/strings'
import { selectWeatherScreenThemeConfig, selectWeatherWidgetThemeConfig } from '@/data/theme'
import {
  selectCurrentForecastData,
  selectDailyForecast,
  selectHourlyForecast,
  weatherIconCodeToUrl,
} from '@/data/weather'
import { mockWeatherData } from '@/mocks/weather'
import type { Example } from '../Example'

type CardProps = { code: string; condition: string; temperature?: string; high?: string; low?: string }

/**
 * An unknown code still renders: both lookups may give nothing, and each one then falls back to an
 * empty string, so the widget gets a string in every case.
 */
function Card({ code, condition, temperature = '71°', high = '78°', low = '58°' }: CardProps) {
  const theme = useAppSelector(selectWeatherWidgetThemeConfig)
  // This selector is called directly and without state, so it does not subscribe the card to the
  // store as the theme above does.
  const tables = selectWeatherIconMapConfig()
  const background = tables.backgroundImageConfig[code]
  return (
    <WeatherWidget
      testID={`weather ${code}`}
      theme={theme}
      temperature={temperature}
      hiTemperature={high}
      LoTemperature={low}
      weatherCondition={condition}
      iconUri={weatherIconCodeToUrl(tables, code) ?? ''}
      backgroundData={{
        backgroundImage: background?.imageUrl ?? '',
        backgroundColor: background?.backgroundColor ?? '',
      }}
    />
  )
}

/** Shows the forecasts on a dark background, because their text is light. */
function Forecasts() {
  // The strings are also an input of the data: the hourly selector takes the text for the current
  // hour as its first argument.
  const strings = useAppSelector(selectWeatherScreenStrings)
  return (
    <View className="gap-6 bg-[#35577A] p-4">
      <CurrentForecastView
        {...selectCurrentForecastData(mockWeatherData)}
        strings={strings.currentForecast}
        testID="current-forecast"
      />
      <HourlyForecastView
        hourlyForecastList={selectHourlyForecast(strings.hourlyForecast.currentHourString, mockWeatherData)}
      />
      <DailyForecast
        dailyForecastData={selectDailyForecast(mockWeatherData)}
        strings={strings.dailyForecast}
      />
    </View>
  )
}

/**
 * The `!` acts on the type alone. If the mock data lost its `htmlText`, `html` would be undefined
 * at run time.
 */
const longForecast = { html: mockWeatherData.htmlText! }
const shortForecast = {
  html: '<h4>Tonight</h4><p>Clear and <em>cold</em>. <a href="/weather/radar">Radar</a></p><ul><li>Fog at dawn</li></ul>',
}

function Texts() {
  const theme = useAppSelector(selectWeatherScreenThemeConfig).latestForecast
  return (
    <View>
      <LatestForecastView source={shortForecast} theme={theme} testID="short" />
      <LatestForecastView source={longForecast} theme={theme} testID="long" />
    </View>
  )
}

export const examples: Example[] = [
  { name: 'forecasts', render: () => <Forecasts /> },
  { name: 'forecasts in words', render: () => <Texts /> },
  {
    name: 'weather cards',
    // The temperatures range from "9°" to "104°" and "-24°", so texts of different widths are
    // shown. The last card passes empty strings on purpose: defaults replace just `undefined`, so
    // its temperature stays empty and does not become "71°".
    render: () => (
      <View className="gap-3 p-4">
        <Card code="85" condition="Sunny" />
        <Card code="66" condition="Partly Cloudy" temperature="9°" high="12°" low="-3°" />
        <Card code="96" condition="Scattered Thunderstorms" />
        <Card code="96" condition="Scattered Thunderstorms" temperature="104°" high="108°" low="100°" />
        <Card code="36" condition="Light Rain with Thunder" temperature="-10°" high="-12°" low="-24°" />
        <Card code="70" condition="Fog" />
        <Card code="20" condition="Fog" />
        <Card code="42" condition="Heavy Snow" />
        <Card code="97" condition="Clear" />
        <Card code="" condition="" temperature="" high="" low="" />
      </View>
    ),
  },
]
