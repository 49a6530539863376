import { hosts } from '@stations/hosts'
import {
  DEFAULT_WEATHER_BACKGROUND_IMAGE_CONFIG,
  DEFAULT_WEATHER_CONDITION_ICON_CODE_TO_NAME,
  DEFAULT_WEATHER_CONDITION_ICON_NAME_TO_URL,
} from './weatherConditions'

export const weather = {
  weatherWidgetConfig: { expiration: 3600000 },
  weatherCodeBackgroundImageConfig: DEFAULT_WEATHER_BACKGROUND_IMAGE_CONFIG,
  weatherConditionIconCodeToName: DEFAULT_WEATHER_CONDITION_ICON_CODE_TO_NAME,
  weatherConditionIconNameToUrl: DEFAULT_WEATHER_CONDITION_ICON_NAME_TO_URL,
  weatherMapZoomLevel: '9',
  ffHelpfulWeatherLinks: [
    { url: `${hosts.weatherService}/`, title: 'NATIONAL WEATHER SERVICE' },
    { url: `${hosts.weatherService}/safety/thunderstorm`, title: 'THUNDERSTORM SAFETY' },
    { url: `${hosts.pollen}/`, title: 'NATIONAL ALLERGY LEVELS' },
    { url: `${hosts.weatherService}/safety/lightning`, title: 'LIGHTNING SAFETY' },
  ],
  stateLetters: 'WA',
}
