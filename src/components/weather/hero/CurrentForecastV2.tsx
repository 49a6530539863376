/*
 * Lays out the current weather: a row with icon and condition, then the temperature with the
 * details beside or below it. `useWrapped` receives the layout events of the details and returns
 * `wrapped`, which selects the spacing and alignment in the generated styles. The texts are shown
 * as they arrive, apart from splitting the temperature and joining the wind's speed and direction.
 */
import { memo, useMemo } from 'react'
import { Text, View, type ViewProps } from 'react-native'
import type { selectWeatherScreenStrings } from '@/data/strings'
import type { selectCurrentForecastData } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { useWrapped } from '../useWrapped'
import { WeatherIcon } from '../WeatherIcon'
import { generateCurrentForecastStyles, iconDiameter, maxFontScales } from './CurrentForecastV2.styles'

/**
 * Derived from the selector's result, so a field added there becomes a prop here unless it is
 * listed among the omitted ones.
 */
type ForecastTexts = Omit<
  ReturnType<typeof selectCurrentForecastData>,
  'city' | 'stateAbbreviation' | 'temperature' | 'hiLoTemperature' | 'date' | 'weatherBackgroundColor'
>

type CurrentForecastV2Props = Omit<ViewProps, 'children'> &
  ForecastTexts & {
    strings: ReturnType<typeof selectWeatherScreenStrings>['weatherHeroV2']['currentForecastV2']
    theme: ApplicationTheme['weatherScreen']['weatherHeroV2']['currentForecastV2']
  }

/** Current weather. All strings are already formatted. */
export const CurrentForecastV2 = memo(function CurrentForecastV2({
  iconUrl,
  temperatureV2,
  weatherCondition,
  hiLoTemperatureV2,
  precipitation,
  wind,
  windDirection,
  humidity,
  uv,
  strings,
  theme,
  style,
  ...viewProps
}: CurrentForecastV2Props) {
  const { wrapped, onDetailsLayout } = useWrapped()
  // When the details wrap, the margins around the condition shrink from 100 in total to 20 + 35 =
  // 55, which makes up for part of the extra height. The styles are rebuilt just when `wrapped` or
  // the theme changes.
  const styles = useMemo(() => generateCurrentForecastStyles(wrapped, theme), [wrapped, theme])

  // The label is the React key of its line, so the four labels must differ. The test IDs are the
  // values themselves: with a wind of "5 mph" and a direction of "NW", the line shows "5 mph NW"
  // but its ID is "5 mph".
  const details = [
    { label: strings.precipitationLabel, value: precipitation, testID: precipitation },
    { label: strings.windLabel, value: `${wind} ${windDirection}`, testID: wind },
    { label: strings.humidityLabel, value: humidity, testID: humidity },
    { label: strings.uvLabel, value: uv, testID: uv },
  ]

  // The last character of `temperatureV2` must be the degree sign: "72°" is split into "72" and a
  // smaller "°". The sign has a column of its own, so the high and low temperatures are centred
  // below the digits alone. Without the sign, the last digit would be drawn in its place.
  return (
    <View {...viewProps} style={[styles.container, style]}>
      <View style={styles.conditionRow}>
        <WeatherIcon url={iconUrl} size={iconDiameter} color={theme.fontColor} />
        <Text maxFontSizeMultiplier={maxFontScales.condition} style={styles.condition}>
          {weatherCondition}
        </Text>
      </View>
      <View style={styles.info}>
        <View style={styles.core}>
          <View>
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={maxFontScales.coreInfo}
              style={styles.temperature}
              testID={temperatureV2}
            >
              {temperatureV2.slice(0, -1)}
            </Text>
            <Text
              maxFontSizeMultiplier={maxFontScales.extraInfo}
              style={styles.hiLoTemperature}
              testID={hiLoTemperatureV2}
            >
              {hiLoTemperatureV2}
            </Text>
          </View>
          <Text style={styles.ring}>{temperatureV2.slice(-1)}</Text>
        </View>
        <View style={styles.details} onLayout={onDetailsLayout}>
          {details.map(({ label, value, testID: id }) => (
            <Text
              key={label}
              maxFontSizeMultiplier={maxFontScales.extraInfo}
              style={styles.detail}
              testID={id}
            >
              {`${label}: `}
              <Text style={styles.value}>{value}</Text>
            </Text>
          ))}
        </View>
      </View>
    </View>
  )
})
