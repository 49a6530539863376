import { Text, View } from 'react-native'
import { WeatherWidget } from '@/components/weather/WeatherWidget'
import { useAppSelector } from '@/data/hooks'
import { selectWeatherWidgetThemeConfig } from '@/data/theme'
import {
  selectBackgroundImageUrl,
  selectCurrentIconUrl,
  selectCurrentStoredLocation,
  selectTemperature,
  selectTodayWeatherData,
  selectWeatherBackgroundColor,
  selectWeatherCondition,
  selectWeatherData,
} from '@/data/weather'
import { navigate, SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import type { generateFeedStyles } from './feed.styles'

type ListHeaderProps = {
  styles: ReturnType<typeof generateFeedStyles>
  shouldShowWeatherWidget: boolean
  headerTextOverride?: string
}

/** What stands above the first item of a list. */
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

/** The weather of the reader's place, or of the station's; a press opens the weather screen. */
function LocalWeather() {
  const zip = useAppSelector(selectCurrentStoredLocation)?.zip
  const weather = useAppSelector((state) => selectWeatherData(state, zip))
  const today = useAppSelector((state) => selectTodayWeatherData(state, zip))

  return (
    <WeatherWidget
      testID={Locators.NewsFeedWeatherWidget}
      theme={useAppSelector(selectWeatherWidgetThemeConfig)}
      temperature={selectTemperature(weather)}
      hiTemperature={today?.hiTempFString ?? ''}
      LoTemperature={today?.loTempFString ?? ''}
      weatherCondition={selectWeatherCondition(weather)}
      iconUri={selectCurrentIconUrl(weather)}
      backgroundData={{
        backgroundImage: selectBackgroundImageUrl(weather),
        backgroundColor: selectWeatherBackgroundColor(weather),
      }}
      onPress={() => navigate(SCREENS.WEATHER)}
    />
  )
}
