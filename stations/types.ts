type PushCredentials = { appKey: string; appSecret: string }

/** What makes a station a station: its id, its place and its accounts at outside services. */
export type PropertyConfig = {
  /** Call letters in upper case. */
  id: string
  location: { zip: string; latitude: number; longitude: number; timezone: string; city: string }
  /** The station's slug at the content service; its web slug is `BuildConfig.siteSlug`. */
  siteSlug: string
  gaTrackingId?: string
  airshipProd?: PushCredentials
  airshipQa?: PushCredentials
  spotImSpotIdProd?: string
  spotImSpotIdQa?: string
}

export type QuorvexZoneIds = {
  largeBanner: string
  mediumRectangle: string
  flex: string
  largeFlex: string
  banner: string
  outstream: string
  instream: string
  verticalVideo: string
}

export type ColorSchemeName = 'green' | 'blue' | 'red' | 'grey'

/** The values fixed when a station's app is built. */
export type BuildConfig = {
  propertyConfig: PropertyConfig
  /** Origin with scheme, no trailing "/". */
  baseSiteUrl?: string
  associatedDomain?: string
  displayName?: string
  flavor: string
  /** The station's web slug. */
  siteSlug?: string
  dataSource?: string
  /** "Release" is production. */
  ENVIRONMENT: string
  auth0Domain?: string
  auth0Client?: string
  launchDarklyKey: string
  userAgent?: string
  wsiMemberId?: string
  wsiMapId?: string
  /** Where the radar map's script is loaded from, and the app's customer number there. */
  wsiLoaderUrl?: string
  wsiCustomerId?: string
  taboolaSiteSlug?: string
  playStoreLink?: string
  appStoreLink?: string
  stationUUID?: string
  theme: ColorSchemeName
  quorvexZoneIds?: QuorvexZoneIds
  /** The phone's keys of the ads and the maps; what has none is left out of the build. */
  mobileAdsAppId?: string
  googleMapsKey?: string
}

/** One station's app: the build configuration and what only the app store knows it by. */
export type Station = { androidPackage: string; config: BuildConfig }
