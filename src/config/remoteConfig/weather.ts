import { hosts } from '@stations/hosts'
import {
  DEFAULT_WEATHER_BACKGROUND_IMAGE_CONFIG,
  DEFAULT_WEATHER_CONDITION_ICON_CODE_TO_NAME,
  DEFAULT_WEATHER_CONDITION_ICON_NAME_TO_URL,
} from './weatherConditions'

export const weather = {
  /**
   * `expiration` is the age in milliseconds at which the weather is out of date. At midnight, it always is. The app
   * then requests new weather within a minute, or when the reader returns.
   */
  weatherWidgetConfig: { expiration: 3600000 },
  weatherCodeBackgroundImageConfig: DEFAULT_WEATHER_BACKGROUND_IMAGE_CONFIG,
  weatherConditionIconCodeToName: DEFAULT_WEATHER_CONDITION_ICON_CODE_TO_NAME,
  weatherConditionIconNameToUrl: DEFAULT_WEATHER_CONDITION_ICON_NAME_TO_URL,
  /** Zoom level of the radar map. A higher level shows a smaller area. */
  weatherMapZoomLevel: '9',
  /**
   * Links at the end of the weather screen. The app adds the zip code of the place to the URL of the link with the
   * title "NATIONAL ALLERGY LEVELS".
   */
  ffHelpfulWeatherLinks: [
    { url: `${hosts.weatherService}/`, title: 'NATIONAL WEATHER SERVICE' },
    { url: `${hosts.weatherService}/safety/thunderstorm`, title: 'THUNDERSTORM SAFETY' },
    { url: `${hosts.pollen}/`, title: 'NATIONAL ALLERGY LEVELS' },
    { url: `${hosts.weatherService}/safety/lightning`, title: 'LIGHTNING SAFETY' },
  ],

  /** Has no effect. */
  stateLetters: 'WA',
}
