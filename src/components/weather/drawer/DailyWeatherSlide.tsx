/*
 * Renders one page of the weather drawer: the weekday and date at the top, then the icon with the
 * temperatures beside a column of details. The caller sets the page's size, and the width also
 * limits how far the text can grow. The sky image comes first and is positioned absolutely, so
 * everything after it is drawn on top.
 */
import { memo, useMemo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { CacheableImage } from '@/components/kit/fileCache'
import { pageSnap } from '@/components/kit/pager'
import type { ForecastDay } from '@/data/weather'
import { transparentize } from '@/lib/transparentize'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { textOnSky } from '../textOnSky'
import { WeatherIcon } from '../WeatherIcon'

/**
 * Only the width and height of the icon. It does not grow with the reader's font size, unlike the
 * text around it.
 */
const iconDiameter = 64

type DailyWeatherSlideProps = {
  day: ForecastDay
  /**
   * Also determines the maximum font scale, which stays between 1 and 1.3. A width of 320 or less
   * gives 1, so the text does not grow at all, 360 gives 1.125, and 416 or more gives 1.3.
   */
  width: number
  height: number
  theme: ApplicationTheme['weatherScreen']['weatherDrawer']['dailyWeatherSlide']
}

/** Page with the forecast of one day, over an image of the sky. */
export const DailyWeatherSlide = memo(function DailyWeatherSlide({
  day,
  width,
  height,
  theme,
}: DailyWeatherSlideProps) {
  // The styles depend only on the theme, so a change of size does not rebuild them. The width and
  // height are added to the page during rendering.
  const styles = useMemo(() => styleGenerator(theme), [theme])
  // On a small phone, a larger font would leave no room for the two columns side by side.
  const maxFontScale = Math.min(Math.max(width / 320, 1), 1.3)
  // Pairs of label and value, shown in this order. The labels serve as React keys and must differ.
  // The wind is joined from two fields, and the fallbacks keep the word "undefined" out of the
  // text when one is missing. The other values are passed on as they are, and a missing one leaves
  // only its label.
  const details = [
    ['Precipitation', day.precipChanceString],
    ['Wind', `${day.windMphString ?? ''} ${day.windDirection ?? ''}`],
    ['Humidity', day.humidityString],
    ['UV Index', day.uvDescription],
  ]
  // The low temperature is nested in the text of the high one, so both share a single line and the
  // low one inherits the size and weight. `memo` skips rendering while the props are the same, so
  // a changed forecast has to arrive as a new `day` object.
  return (
    <View style={[styles.page, { width, height }]}>
      {day.backgroundImageUrl ? (
        <CacheableImage
          uri={day.backgroundImageUrl}
          backgroundColor={day.weatherBackgroundColor}
          style={StyleSheet.absoluteFill}
          testID={Locators.BackgroundImage}
        />
      ) : null}
      <Text
        maxFontSizeMultiplier={maxFontScale}
        style={styles.weekday}
        testID={Locators.WeatherDrawerDayOfWeek}
      >
        {day.dayOfWeek}
      </Text>
      <Text
        maxFontSizeMultiplier={maxFontScale}
        style={styles.date}
        testID={Locators.WeatherDrawerDayOfMonth}
      >
        {day.dateString}
      </Text>
      <View style={styles.gap} />
      <View style={styles.conditions}>
        <View style={styles.core}>
          <WeatherIcon url={day.iconUrl} size={iconDiameter} color={theme.hiTemp.color} />
          <Text maxFontSizeMultiplier={maxFontScale} numberOfLines={1} style={styles.high}>
            {`${day.hiTempFStringV2 ?? ''} `}
            <Text style={styles.low}>{day.loTempFStringV2}</Text>
          </Text>
        </View>
        <View style={styles.details}>
          {details.map(([label, value]) => (
            <Text key={label} maxFontSizeMultiplier={maxFontScale} style={styles.detail}>
              {`${label}: `}
              <Text style={styles.value}>{value}</Text>
            </Text>
          ))}
        </View>
      </View>
    </View>
  )
})

/**
 * `gap` separates the date from the conditions by up to 65. In `high`, the theme is spread last
 * and can override the size and weight, which the nested `low` text then inherits as well.
 */
const styleGenerator = (theme: DailyWeatherSlideProps['theme']) =>
  StyleSheet.create({
    // The bottom padding leaves room for the pager's dots.
    page: { ...pageSnap, alignItems: 'center', paddingTop: 24, paddingBottom: 40 },
    weekday: { ...textOnSky, color: 'white', fontSize: 24, fontWeight: '600' },
    date: { ...textOnSky, color: 'white', fontSize: 16 },
    // Shrinks when the screen is too small for the full height of the weather drawer.
    gap: { height: 65, flexShrink: 1 },
    conditions: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      alignSelf: 'stretch',
      paddingHorizontal: 24,
    },
    core: { alignItems: 'center' },
    high: { ...textOnSky, fontSize: 34, fontWeight: '600', ...theme.hiTemp },
    // No shadow, because it would be visible through the half-transparent text.
    low: { ...textOnSky, color: transparentize(theme.loTemp.color, 50), textShadowColor: 'transparent' },
    details: { alignItems: 'flex-end', rowGap: 4 },
    detail: { ...textOnSky, color: 'white', fontSize: 16 },
    value: { fontWeight: 'bold' },
  })
