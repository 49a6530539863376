/*
 * Supplies the settings, condition icons and images for the weather views. Most selectors pass on
 * one served value, while the widget's settings are first completed with defaults. Selectors that
 * put several values or URLs into a new object are wrapped in `memoizeSelector`.
 */
import { ld } from '../flagClient'
import { selectCommonPath } from './assets'
import { fileUrls } from './fileUrls'
import { memoizeSelector } from './memoizeSelector'
import { withDefaults } from './withDefaults'

export const selectWeatherWidgetConfig = withDefaults('weatherWidgetConfig')
/**
 * Reads from the completed settings, so the default expiration applies when the flag service sends
 * none.
 */
export const selectWeatherExpirationDurationConfig = () => selectWeatherWidgetConfig().expiration
export const selectDefaultShowWeatherWidget = () => ld.get('defaultShowWeatherWidget')
export const selectWeatherBackgroundImagesConfig = () => ld.get('weatherCodeBackgroundImageConfig')
export const selectWeatherConditionIconCodeToName = () => ld.get('weatherConditionIconCodeToName')
export const selectWeatherConditionIconNameToUrl = () => ld.get('weatherConditionIconNameToUrl')
/**
 * An icon is found in two steps: `codeToName` turns a condition code into a name, and `nameToUrl`
 * turns that name into a URL. Both maps therefore have to use the same names.
 */
export const selectWeatherIconMapConfig = memoizeSelector(() => ({
  codeToName: selectWeatherConditionIconCodeToName(),
  nameToUrl: selectWeatherConditionIconNameToUrl(),
  backgroundImageConfig: selectWeatherBackgroundImagesConfig(),
}))
export const selectWeatherMapZoomLevel = () => ld.get('weatherMapZoomLevel')

export const selectGpsArrowIcon = () => ld.get('gpsArrowIcon')
export const selectSearchIcon = () => ld.get('searchIcon')
export const selectWeatherHeroV2Assets = memoizeSelector(() =>
  fileUrls(`${selectCommonPath()}/graphics/weather/icons`, {
    precipitationPercentageSvg: 'precipitation_percentage.svg',
    sunnySvg: 'sunny.svg',
  }),
)
