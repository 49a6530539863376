import { Text, View } from 'react-native'
import { WeatherWidget } from '@/components/weather/WeatherWidget'
import { selectWeatherIconMapConfig } from '@/config'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherWidgetThemeConfig } from '@/data/theme'
import {
  selectCurrentStoredLocation,
  selectTemperature,
  selectTodayWeatherData,
  selectWeatherCondition,
  selectWeatherData,
  weatherBackgroundOf,
  weatherIconCodeToUrl,
} from '@/data/weather'
import { navigate, SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import type { generateFeedStyles } from './feed.styles'

type ListHeaderProps = {
  styles: ReturnType<typeof generateFeedStyles>
  shouldShowWeatherWidget: boolean
  headerTextOverride?: string
}

/** Weather and heading above the first item of a list. */
export const ListHeader = ({ styles, shouldShowWeatherWidget, headerTextOverride }: ListHeaderProps) => (
  <>
    {shouldShowWeatherWidget && (
      <View style={styles.weatherWidgetContainer}>
        <LocalWeather />
      </View>
    )}
    {!!headerTextOverride && <Text style={styles.headerText}>{headerTextOverride}</Text>}
  </>
)

/** Weather at the location that the reader has chosen, or at the station. A tap opens the weather screen. */
function LocalWeather() {
  const zip = useAppSelector(selectCurrentStoredLocation)?.zip
  const weather = useAppSelector((state) => selectWeatherData(state, zip))
  const today = useAppSelector((state) => selectTodayWeatherData(state, zip))
  const icons = useAppSelector(selectWeatherIconMapConfig)
  // Convert the icon code to a string, because the code for a tornado is 0. As a number, it would count as missing.
  const iconCode = weather?.forecast?.current?.iconCode?.toString()
  const { backgroundImageUrl = '', weatherBackgroundColor = '' } = weatherBackgroundOf(icons, iconCode)

  return (
    <WeatherWidget
      testID={Locators.NewsFeedWeatherWidget}
      theme={useAppSelector(selectWeatherWidgetThemeConfig)}
      temperature={selectTemperature(weather)}
      hiTemperature={today?.hiTempFString ?? ''}
      LoTemperature={today?.loTempFString ?? ''}
      weatherCondition={selectWeatherCondition(weather)}
      iconUri={weatherIconCodeToUrl(icons, iconCode) ?? ''}
      backgroundData={{ backgroundImage: backgroundImageUrl, backgroundColor: weatherBackgroundColor }}
      onPress={() => navigate(SCREENS.WEATHER)}
    />
  )
}
