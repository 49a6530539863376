/*
 * Builds the URLs of images from the base URL that the flag service gives. Files are under
 * `common` or in a folder for the flavour or station. Nothing is stored, so each call follows the
 * current flags, and the results are strings, which compare equal without being memoized.
 */
import { selectFlavor, selectPropertyConfigId } from '../buildConfig'
import { ld } from '../flagClient'

export const selectAssetsBaseUrl = () => ld.get('assetsBaseUrl')
export const selectCommonPath = () => `${selectAssetsBaseUrl()}/common`
export const selectFlavorPath = () => `${selectAssetsBaseUrl()}/flavors/${selectFlavor()}`

export const selectStationLogoImageUrl = () => `${selectFlavorPath()}/graphics/station-logo-large.svg`
export const selectStationLogoPlaceholderLargeUrl = () =>
  `${selectFlavorPath()}/graphics/station-placeholder-image-large.png`
export const selectStationLogoPlaceholderSmallUrl = () =>
  `${selectFlavorPath()}/graphics/station-placeholder-image-small.png`
export const selectSplashLogoImageFilename = () => ld.get('stationSplashLogoImageFilename')
export function selectStationSplashLogoImageUrl() {
  // Without the trim, a name of only spaces would count as a file: '  ' gives the station logo,
  // and ' gala.png ' gives gala.png.
  const filename = selectSplashLogoImageFilename().trim()
  return filename ? `${selectFlavorPath()}/graphics/${filename}` : selectStationLogoImageUrl()
}
/** Unlike the station's other images, this one is in a folder that is named after the station id, in upper case. */
export const selectAlertsDefaultImageUrl = () =>
  `${selectAssetsBaseUrl()}/flavors/${selectPropertyConfigId()}/graphics/app_promo_graphic.png`

export const selectSettingIcon = () => `${selectCommonPath()}/graphics/main-navigation/icon-settings.svg`
export const selectSmartQuoteLeftUrl = () => `${selectCommonPath()}/graphics/story/smart-quote-left.svg`
