import { memo, useMemo, useState } from 'react'
import { Text, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native'
import { BrakmontImage } from '@/components/kit/BrakmontImage'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { selectPropertyConfigId } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherWidgetStrings } from '@/data/strings'
import { useAutoRetry } from '@/data/connection/useAutoRetry'
import { Events4, getAnalytics4, ShortsClickSection } from '@/services/analytics'
import { formatWeatherConditionLines } from '../formatWeatherConditionLines'
import { generateWeatherWidgetStyles, type WeatherWidgetTheme } from './WeatherWidget.styles'

type WeatherWidgetProps = Omit<TouchableOpacityProps, 'onPress'> & {
  temperature: string
  hiTemperature: string
  LoTemperature: string
  weatherCondition: string
  /** URL of an SVG icon. */
  iconUri: string
  /** Both the image's URL and the colour can be empty. */
  backgroundData: { backgroundImage: string; backgroundColor: string }
  theme?: WeatherWidgetTheme
  onPress?: () => void
}

const NO_THEME: WeatherWidgetTheme = {}

/** Keeps a label and its temperature on the same line. Also replaces a missing temperature, to keep its space. */
const NBSP = '\u00a0'

/** Weather card at the top of the feed. All strings are already formatted. */
export const WeatherWidget = memo(function WeatherWidget({
  temperature,
  hiTemperature,
  LoTemperature,
  weatherCondition,
  iconUri,
  backgroundData: { backgroundImage, backgroundColor },
  theme = NO_THEME,
  onPress,
  testID,
  style,
  ...cardProps
}: WeatherWidgetProps) {
  const { hiTemperatureLabel, LoTemperatureLabel } = useAppSelector(selectWeatherWidgetStrings)
  const styles = useMemo(() => generateWeatherWidgetStyles(theme, backgroundColor), [theme, backgroundColor])

  // If the background image fails to load, the card shows only its background colour. Without `onError`,
  // `BrakmontImage` would show the station's icon behind the text.
  const [failedImage, setFailedImage] = useState<string>()
  useAutoRetry(failedImage !== undefined, () => setFailedImage(undefined))

  const press = () => {
    void getAnalytics4().logEvent(Events4.WeatherWidgetClicked, {
      station: selectPropertyConfigId(),
      click_section: ShortsClickSection.Classic,
    })
    onPress?.()
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...cardProps}
      onPress={press}
      testID={testID}
      style={[styles.card, style]}
    >
      {backgroundImage && backgroundImage !== failedImage ? (
        <BrakmontImage
          uri={backgroundImage}
          style={styles.background}
          onError={() => setFailedImage(backgroundImage)}
        />
      ) : (
        <View style={styles.background} />
      )}
      <View style={styles.temperatures}>
        <Text allowFontScaling={false} style={styles.temperature}>
          {temperature || NBSP}
        </Text>
        <Text allowFontScaling={false} style={styles.hiLoTemperature}>
          {`${hiTemperatureLabel}${NBSP}${hiTemperature}/ ${LoTemperatureLabel}${NBSP}${LoTemperature}`}
        </Text>
      </View>
      <View style={styles.condition}>
        {iconUri ? (
          <View style={styles.icon}>
            <CacheableSvgImage
              key={iconUri}
              url={iconUri}
              style={{ width: 41, height: 43, color: 'white' }}
            />
          </View>
        ) : null}
        <View style={styles.conditionLines}>
          {formatWeatherConditionLines(weatherCondition).map((line, index) => (
            <Text
              key={index}
              allowFontScaling={false}
              testID={testID && `${testID}/condition-text`}
              style={styles.conditionLine}
            >
              {line}
            </Text>
          ))}
        </View>
      </View>
    </TouchableOpacity>
  )
})
