/*
 * Draws one page of the shorts with the current weather on a coloured or pictured background. The
 * forecast comes from the weather model and the background from the config, looked up by the icon
 * code of the current weather. The page height comes from the caller, while the content reports
 * its own height after layout; the two together give the scale. Without a forecast the page still
 * shows its label and link, and a tap still works.
 */
import { useState } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CacheableImage } from '@/components/kit/fileCache'
import { IonIcon } from '@/components/kit/icons'
import { WeatherIcon } from '@/components/weather/WeatherIcon'
import { selectPropertyConfigId, selectWeatherBackgroundImagesConfig } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { useWeatherModel } from '@/data/weather'
import { navigate, SCREENS } from '@/navigation'
import { Events4, getAnalytics4, ShortsClickSection } from '@/services/analytics'
import type { ShortPageProps } from '../ShortPageProps'

/**
 * Used when the config has no entry for the current icon code, or an entry without a colour.
 */
const FALLBACK_COLOR = '#3D5A73'
/** Minimum height of the content, unless the page is shorter. */
const COLUMN_HEIGHT = 460

function openForecast() {
  // `void` drops the result, so the navigation below doesn't wait for the event to be logged.
  void getAnalytics4().logEvent(Events4.WeatherWidgetClicked, {
    station: selectPropertyConfigId(),
    click_section: ShortsClickSection.Shorts,
  })
  navigate(SCREENS.WEATHER)
}

/**
 * With `text` null, neither the arrow nor the number appears. The fragment makes both direct
 * children of the row, so the row's `gap` separates them.
 */
const Extreme = ({ icon, text }: { icon: 'arrow-up' | 'arrow-down'; text: string | null }) =>
  text && (
    <>
      <IonIcon name={icon} size={20} color="white" />
      <Text style={styles.extreme}>{text}</Text>
    </>
  )

/** Page with the weather of the chosen place. A tap opens the full forecast. */
export function WeatherWidgetShorts({ height }: Pick<ShortPageProps, 'height'>) {
  // Undefined as long as there is no model. The `?? {}` below then leaves each field undefined
  // instead of throwing.
  const forecast = useWeatherModel()?.forecast
  const backgrounds = useAppSelector(selectWeatherBackgroundImagesConfig)
  const { current, dailyForecasts, city, stateAbbreviation } = forecast ?? {}
  const background = backgrounds[String(current?.iconCode)]
  // An empty or absent list gives undefined, which hides the row with the high and low.
  const today = dailyForecasts?.[0]
  // Stays 0 until the first layout, which gives a scale of 1. With a page of 600 and content of
  // 750, the scale becomes 0.8. `onLayout` reports the height before the transform, so scaling
  // doesn't trigger another measurement.
  const [columnHeight, setColumnHeight] = useState(0)
  // If the content is taller than the page, for example because of a large font, it is scaled down.
  const scale = columnHeight > height ? height / columnHeight : 1

  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID="weather-short"
      delayPressIn={70}
      activeOpacity={0.6}
      style={[styles.page, { backgroundColor: background?.backgroundColor || FALLBACK_COLOR }]}
      onPress={openForecast}
    >
      {background?.imageUrl && <CacheableImage uri={background.imageUrl} style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, styles.tint]} />
      <View
        style={[styles.column, { minHeight: Math.min(COLUMN_HEIGHT, height), transform: [{ scale }] }]}
        onLayout={({ nativeEvent }) => setColumnHeight(nativeEvent.layout.height)}
      >
        <View style={styles.group}>
          <Text style={styles.label}>Current Weather</Text>
          <Text style={styles.place}>{[city, stateAbbreviation].filter(Boolean).join(', ')}</Text>
        </View>
        {current && (
          <>
            <View style={styles.group}>
              {current.tempF !== undefined && (
                <View style={styles.temperature}>
                  <Text style={styles.digits} allowFontScaling={false}>
                    {current.tempF}
                  </Text>
                  <Text style={styles.degree} allowFontScaling={false}>
                    °
                  </Text>
                </View>
              )}
              {today && (
                <View style={styles.row}>
                  <Extreme icon="arrow-up" text={today.hiTempFString} />
                  <Extreme icon="arrow-down" text={today.loTempFString} />
                </View>
              )}
            </View>
            <View style={styles.group}>
              <WeatherIcon url={current.iconUrl} size={72} color="white" />
              <Text style={styles.sky}>{current.skyText}</Text>
            </View>
          </>
        )}
        <View style={styles.row}>
          <Text style={styles.link}>SEE FULL FORECAST</Text>
          <IonIcon name="chevron-forward" size={24} color="white" />
        </View>
      </View>
    </TouchableOpacity>
  )
}

/**
 * `as const` keeps values such as 'center' as literal types, which the text styles below require
 * when they spread this object.
 */
const white = {
  color: 'white',
  textAlign: 'center',
  textShadowColor: 'rgba(0, 0, 0, 0.45)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 4,
} as const

/**
 * The page centres the column, and a transform scales around the centre, so content that is scaled
 * down stays in the middle.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  // Keeps white text readable on images of fog and snow.
  tint: { backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  column: { paddingHorizontal: 16, alignItems: 'center', justifyContent: 'space-evenly' },
  group: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { ...white, fontSize: 12, fontWeight: 'bold', letterSpacing: -0.25 },
  place: { ...white, fontSize: 20, lineHeight: 26, fontWeight: 'bold' },
  temperature: { flexDirection: 'row' },
  digits: { ...white, fontSize: 96, lineHeight: 93 },
  degree: { ...white, fontSize: 64, lineHeight: 48 },
  extreme: { ...white, fontSize: 20, lineHeight: 26, marginRight: 6 },
  sky: { ...white, fontSize: 26, fontWeight: '600' },
  link: { ...white, fontSize: 14, lineHeight: 24, fontWeight: 'bold' },
})
