import type { BuildConfig } from '@stations/types'
import { getManifest } from '@/platform/manifest'

/**
 * In a browser, the manifest has no `android` field. So `extra` has its own copy of the Android package and version
 * code.
 */
type ManifestExtra = BuildConfig & { android?: { package?: string; versionCode?: number } }

/** Configuration of this station's build. Don't keep copies of its values: `setBaseSiteUrl` can change one of them. */
export const selectExtra = () => getManifest()?.extra as ManifestExtra

const isProduction = () => selectBuildType().toLowerCase() === 'release'

export const selectBaseSiteUrl = () => selectExtra().baseSiteUrl
/** Changes the URL of the station's website until the app is restarted. */
export const setBaseSiteUrl = (url: string) => {
  selectExtra().baseSiteUrl = url
}

export const selectPropertyConfig = () => selectExtra().propertyConfig
export const selectPropertyConfigId = () => selectPropertyConfig().id
export const selectPropertyConfigLocation = () => selectPropertyConfig().location
export const selectPropertyConfigLocationZip = () => selectPropertyConfigLocation().zip
export const selectPropertyConfigLocationLatitude = () => selectPropertyConfigLocation().latitude
export const selectPropertyConfigLocationLongitude = () => selectPropertyConfigLocation().longitude
export const selectPropertyConfigLocationTimezone = () => selectPropertyConfigLocation().timezone
export const selectPropertyConfigGaTrackingId = () => selectPropertyConfig().gaTrackingId ?? ''
export const selectPropertyConfigSiteSlug = () => selectPropertyConfig().siteSlug

export const selectAirshipConfig = () =>
  isProduction() ? selectPropertyConfig().airshipProd : selectPropertyConfig().airshipQa
export const selectSpotImSpotId = () =>
  isProduction() ? selectPropertyConfig().spotImSpotIdProd : selectPropertyConfig().spotImSpotIdQa

export const selectBundleId = () => selectExtra().android?.package ?? ''
export const selectAppVersion = () => getManifest()?.version ?? ''
export const selectFullAppVersion = () => selectExtra().android?.versionCode ?? 0
export const selectBuildType = () => selectExtra().ENVIRONMENT

export const selectAssociatedDomain = () => selectExtra().associatedDomain
export const selectStationDisplayName = () => selectExtra().displayName
export const selectFlavor = () => selectExtra().flavor.toLowerCase()
/** Topic for the station's push notifications. */
export const selectStationTopic = () => `vla-${selectFlavor()}`
/** The station's property code at the consent service. */
export const selectKetchProperty = () => `${selectFlavor()}_android`
export const selectSiteSlug = () => selectExtra().siteSlug
export const selectDataSource = () => selectExtra().dataSource
export const selectStationUUID = () => selectExtra().stationUUID

export const selectWsiMemberId = () => selectExtra().wsiMemberId
export const selectWsiMapId = () => selectExtra().wsiMapId
export const selectWsiLoaderUrl = () => selectExtra().wsiLoaderUrl
export const selectWsiCustomerId = () => selectExtra().wsiCustomerId
/** Whether the station has an account at the radar service. */
export const selectHasRadar = () => !!(selectWsiMemberId() && selectWsiMapId() && selectWsiLoaderUrl())
export const selectGoogleMapsKey = () => selectExtra().googleMapsKey
export const selectMobileAdsAppId = () => selectExtra().mobileAdsAppId
export const selectTaboolaSlug = () => selectExtra().taboolaSiteSlug

export const selectAuth0Domain = () => selectExtra().auth0Domain
export const selectAuth0Client = () => selectExtra().auth0Client
/** This app's domain and client id at the identity provider. Undefined for a station without sign-in. */
export const selectIdentityTenant = () => {
  const { auth0Domain: domain, auth0Client: clientId } = selectExtra()
  return domain && clientId ? { domain, clientId } : undefined
}
/** Undefined for a station without an identity provider. */
export const selectAuth0CallbackUrl = () =>
  selectAuth0Domain() && `https://${selectAuth0Domain()}/ios/${selectBundleId()}/callback`

export const selectPlayStoreLink = () => selectExtra().playStoreLink
export const selectAppStoreLink = () => selectExtra().appStoreLink

export const selectColorSchemeName = () => selectExtra().theme
export const selectColorScheme = selectColorSchemeName
