import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { CacheableImage } from '@/components/kit/fileCache'
import type { selectWeatherScreenStrings } from '@/data/strings'
import type { ForecastDay, selectCurrentForecastData } from '@/data/weather'
import { transparentize } from '@/lib/transparentize'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { CurrentForecastV2 } from './CurrentForecastV2'
import { DailyHourlyForecastV2 } from './DailyHourlyForecastV2'

type WeatherHeroV2Props = {
  currentForecastData: ReturnType<typeof selectCurrentForecastData>
  /** Empty when there is no image. */
  currentForecastBackgroundImageUrl: string
  strings: ReturnType<typeof selectWeatherScreenStrings>['weatherHeroV2']
  theme: ApplicationTheme['weatherScreen']['weatherHeroV2']
  onPressDay: (day: ForecastDay) => void
}

/** Top of the weather screen: the current weather and the forecast, over an image of the sky. */
export const WeatherHeroV2 = memo(function WeatherHeroV2({
  currentForecastData,
  currentForecastBackgroundImageUrl: imageUrl,
  strings,
  theme,
  onPressDay,
}: WeatherHeroV2Props) {
  const backgroundColor = currentForecastData.weatherBackgroundColor || theme.defaultBackgroundColor
  const shade = theme.backgroundGradientColor
  return (
    <View testID="weatherHeroV2" style={[styles.panel, { backgroundColor }]}>
      <LinearGradient
        colors={[transparentize(shade, 0), transparentize(shade, 63)]}
        locations={[0.5, 1]}
        style={StyleSheet.absoluteFill}
      />
      {imageUrl ? (
        <CacheableImage
          uri={imageUrl}
          style={styles.sky}
          // The bottom of the image fades out, so it must not be cropped.
          contentPosition="bottom"
          testID="backgroundImage"
        />
      ) : null}
      <CurrentForecastV2
        {...currentForecastData}
        strings={strings.currentForecastV2}
        theme={theme.currentForecastV2}
        testID="currentForecastV2"
      />
      <DailyHourlyForecastV2
        strings={strings.dailyForecastV2}
        theme={theme.dailyHourlyForecastV2}
        onPressDay={onPressDay}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  panel: { width: '100%', minHeight: 670, overflow: 'hidden' },
  // On a tablet, a taller image would extend behind the lists, whose white text needs a plain background.
  sky: { position: 'absolute', top: 0, width: '100%', maxHeight: '55%', aspectRatio: 256 / 161 },
})
