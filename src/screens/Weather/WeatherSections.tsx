/*
 * Arranges the sections under the hero and gives them their part of the weather, strings and
 * theme. Most of the content follows the shown place, but the galleries get the station's model.
 * The component is memoized, so opening the drawer or dismissing the tip in the parent does not
 * render this long list again, provided that the props keep their identity.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { SectionHeading, SectionSeparator, TodaysRecord } from '@/components/weather'
import type { selectWeatherScreenStrings } from '@/data/strings'
import type { WeatherModel } from '@/data/weather'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { Locators } from '@/theme/Locators'
import { Driving } from './sections/Driving'
import { Galleries } from './sections/Galleries'
import { HelpfulLinks } from './sections/HelpfulLinks'
import { Invitation } from './sections/Invitation'
import { LatestForecast } from './sections/LatestForecast'
import { Radar } from './sections/Radar'
import { Sunset } from './sections/Sunset'
import { WeatherAd } from './sections/WeatherAd'
import { Weathercast } from './sections/Weathercast'

type WeatherSectionsProps = {
  /**
   * Needed for the helpful links, where one URL ends with the zip code.
   */
  zipCode: string
  /**
   * Weather of the shown place. It is required, so the parent has to wait for it before rendering
   * the sections.
   */
  weatherModel: WeatherModel
  /** Weather at the station, even if another place is shown. */
  stationConfigWeatherModel?: WeatherModel
  /**
   * Keep this function stable between renders. A new one defeats the memoization and makes
   * `Driving` report again while its card is in view.
   */
  onDrivingSeen: () => void
  strings: ReturnType<typeof selectWeatherScreenStrings>
  theme: ApplicationTheme['weatherScreen']
}

/** All sections below the current weather, from top to bottom. */
export const WeatherSections = memo(function WeatherSections({
  zipCode,
  weatherModel,
  stationConfigWeatherModel,
  onDrivingSeen,
  strings,
  theme,
}: WeatherSectionsProps) {
  // `Radar` and `Driving` can render nothing. No separators stand between the radar and the latest
  // forecast, so a section that drops out there does not leave two lines in a row. The forecast
  // may be missing from the model, in which case `TodaysRecord` receives undefined. The galleries
  // get undefined until the station's weather has loaded.
  return (
    <>
      <WeatherAd pos="1" label={Locators.AdUnderWeatherHero} />
      <SectionSeparator />
      <Radar heading={strings.interactiveRadar.interactiveRadarLabel} />
      <Weathercast
        weatherModel={weatherModel}
        heading={strings.latestWeathercastV2.headerLabel}
        title={strings.latestWeathercast.headerLabel}
      />
      <Driving weatherModel={weatherModel} onSeen={onDrivingSeen} />
      <LatestForecast
        weatherModel={weatherModel}
        heading={strings.latestForecastV2.headerLabel}
        theme={theme.latestForecast}
      />
      <SectionSeparator />
      <Sunset
        weatherModel={weatherModel}
        heading={strings.sunsetForecast.headerLabel}
        theme={theme.sunsetUi}
      />
      <SectionSeparator />
      <View testID={Locators.TodaysRecord}>
        <SectionHeading testID="todaysRecordLabel">{strings.todaysRecord.headerLabel}</SectionHeading>
        <TodaysRecord
          historicWeatherData={weatherModel.forecast?.historicAverages}
          theme={theme.todaysRecord}
        />
      </View>
      <SectionSeparator />
      <WeatherAd pos="2" label={Locators.AdUnderLatestWeathercast} />
      <SectionSeparator />
      <Galleries galleries={stationConfigWeatherModel?.galleries} />
      <HelpfulLinks
        zipCode={zipCode}
        heading={strings.helpfulWeatherLinks.headerLabel}
        theme={theme.helpfulWeatherLinks}
      />
      <Invitation />
    </>
  )
})
