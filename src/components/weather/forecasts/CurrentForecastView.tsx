/*
 * Shows the place and date at the top, and below them the temperature and condition beside a
 * column of details. The details report their layout to `useWrapped`, whose `wrapped` result
 * selects the margins for a layout with the details beside or below the temperature. Styles are
 * rebuilt only when this result or the theme changes.
 */
import { memo, useMemo } from 'react'
import { Text, View, type ViewProps } from 'react-native'
import type { selectWeatherScreenStrings } from '@/data/strings'
import type { selectCurrentForecastData } from '@/data/weather'
import { formatWeatherConditionLines } from '../formatWeatherConditionLines'
import { useWrapped } from '../useWrapped'
import { WeatherIcon } from '../WeatherIcon'
import {
  generateCurrentForecastStyles,
  iconDiameter,
  maxFontScales,
  type CurrentForecastTheme,
} from './CurrentForecastView.styles'

/**
 * Follows the return type of the selector, without four fields that this view doesn't use. A field
 * added to the selector becomes a prop here too, and reaches the outer `View` through `viewProps`
 * unless it is taken out below or omitted here.
 */
type CurrentForecastViewProps = Omit<ViewProps, 'children'> &
  Omit<
    ReturnType<typeof selectCurrentForecastData>,
    'temperatureV2' | 'hiLoTemperatureV2' | 'windDirection' | 'weatherBackgroundColor'
  > & {
    strings: ReturnType<typeof selectWeatherScreenStrings>['currentForecast']
    /**
     * Pass the same object between renders. A new one with equal values defeats both `memo` and
     * the memoised styles.
     */
    theme?: CurrentForecastTheme
  }

/**
 * A constant outside the component, because a `{}` literal as default would be a new object in
 * each render and the styles would be generated again.
 */
const NO_THEME: CurrentForecastTheme = {}

/** Current weather with its place and date. All strings are already formatted. */
export const CurrentForecastView = memo(function CurrentForecastView({
  city,
  stateAbbreviation,
  date,
  temperature,
  weatherCondition,
  hiLoTemperature,
  precipitation,
  wind,
  humidity,
  uv,
  iconUrl,
  strings,
  theme = NO_THEME,
  style,
  testID,
  ...viewProps
}: CurrentForecastViewProps) {
  // `onDetailsLayout` must stay on the view with the details. The `info` row may wrap, and the
  // margins have to follow: the space below the date is 100 beside and 20 when wrapped.
  const { wrapped, onDetailsLayout } = useWrapped()
  const styles = useMemo(() => generateCurrentForecastStyles(wrapped, theme), [wrapped, theme])
  // `text` is shown and `value` is the test ID. With the label "Wind" and the value "5 mph", the
  // line reads "Wind: 5 mph" and its ID is "5 mph". The high and low temperatures have no label,
  // so both are the same.
  const extras = [
    { text: hiLoTemperature, value: hiLoTemperature },
    { text: `${strings.precipitationLabel}: ${precipitation}`, value: precipitation },
    { text: `${strings.windLabel}: ${wind}`, value: wind },
    { text: `${strings.humidityLabel}: ${humidity}`, value: humidity },
    { text: `${strings.uvLabel}: ${uv}`, value: uv },
  ]

  // The caller's `style` comes after the container style and overrides it. The state is nested in
  // the text of the city, from which it inherits colour and weight, as its own style sets only
  // size and margin.
  return (
    <View {...viewProps} style={[styles.container, style]} testID={testID}>
      <View style={styles.top}>
        <Text maxFontSizeMultiplier={maxFontScales.place} style={styles.city} testID={city}>
          {`${city}, `}
          <Text style={styles.state} testID={stateAbbreviation}>
            {stateAbbreviation}
          </Text>
        </Text>
        <Text maxFontSizeMultiplier={maxFontScales.date} style={styles.date} testID={date}>
          {date}
        </Text>
      </View>
      <View style={styles.info}>
        <View>
          <Text
            maxFontSizeMultiplier={maxFontScales.temperature}
            style={styles.temperature}
            testID={temperature}
          >
            {temperature}
          </Text>
          <View style={styles.condition}>
            <WeatherIcon url={iconUrl} size={iconDiameter} color={theme.accentColor ?? 'white'} />
            <View>
              {formatWeatherConditionLines(weatherCondition).map((line, index) => (
                <Text
                  key={index}
                  maxFontSizeMultiplier={maxFontScales.condition}
                  style={styles.conditionLine}
                  testID={`${testID}/condition-text-${index}`}
                >
                  {line}
                </Text>
              ))}
            </View>
          </View>
        </View>
        <View style={styles.extra} onLayout={onDetailsLayout}>
          {extras.map(({ text, value }, index) => (
            <Text
              key={index}
              maxFontSizeMultiplier={maxFontScales.extra}
              style={styles.extraText}
              testID={value}
            >
              {text}
            </Text>
          ))}
        </View>
      </View>
    </View>
  )
})
