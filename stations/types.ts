type PushCredentials = { appKey: string; appSecret: string }

export type PropertyConfig = {
  /** Call letters in upper case. */
  id: string
  location: { zip: string; latitude: number; longitude: number; timezone: string; city: string }
  /** Station's slug in requests to the content service. The slug of its website is `BuildConfig.siteSlug`. */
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

/** No station uses the green scheme. Most texts are hard to read with it. */
export type ColorSchemeName = 'green' | 'blue' | 'red' | 'grey'

/** Values that are fixed when a station's app is built. */
export type BuildConfig = {
  propertyConfig: PropertyConfig
  /** URL of the station's website, without a trailing slash. */
  baseSiteUrl?: string
  associatedDomain?: string
  displayName?: string
  flavor: string
  /** Domain name of the station's website, without ".com" or ".tv". */
  siteSlug?: string
  dataSource?: string
  /** "Release" for production, otherwise the name of a test environment, such as "qa". */
  ENVIRONMENT: string
  auth0Domain?: string
  auth0Client?: string
  launchDarklyKey: string
  userAgent?: string
  wsiMemberId?: string
  wsiMapId?: string
  /** URL of the radar map's script, and the app's customer id at the radar map service. */
  wsiLoaderUrl?: string
  wsiCustomerId?: string
  taboolaSiteSlug?: string
  playStoreLink?: string
  appStoreLink?: string
  stationUUID?: string
  theme: ColorSchemeName
  quorvexZoneIds?: QuorvexZoneIds
  /** Keys for ads and maps on Android. A service without a key is left out of the build. */
  mobileAdsAppId?: string
  googleMapsKey?: string
}

export type Station = { androidPackage: string; config: BuildConfig }
