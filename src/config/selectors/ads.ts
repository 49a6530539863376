/*
 * Builds the ad units and supplies the ids and templates that ad requests need. Most selectors
 * pass on the value of the flag service, while the publishing id, the website's URL and the zone
 * ids fall back to the build configuration. `selectAdUnit` combines the root of the ad units with
 * a section, and treats the splash screen of some stations separately.
 */
import { ERRORS } from '@/lib/errors'
import { isNullOrWhitespace } from '@/lib/text'
import { normalize, replaceTemplateValue } from '@/lib/urls'
import { reportError } from '@/platform/crashReporter'
import { adCodes } from '@stations/adCodes'
import type { QuorvexZoneIds } from '@stations/types'
import { selectBaseSiteUrl, selectExtra, selectPropertyConfigId, selectSiteSlug } from '../buildConfig'
import { ld } from '../flagClient'
import { withDefaults } from './withDefaults'

export const selectAdUnitRoot = () =>
  replaceTemplateValue(ld.get('adZoneRootTemplate'), '<%= propertyID %>', selectPropertyConfigId())
export const selectAdDefaultHomeSection = () => ld.get('adsDefaultHomeSection')
export const selectStationsWithLowercaseSplashAdUnit = () => ld.get('stationsWithLowercaseSplashAdUnit')

type AdUnitOptions = { section?: string; adUnitRootOverride?: string }

/** Ad unit of a screen's section. Without a section, or for "/", it is the ad unit of the home page. */
export function selectAdUnit(stationId: string, { section, adUnitRootOverride }: AdUnitOptions = {}) {
  // An empty override counts as missing, so the root from the template applies.
  const root = adUnitRootOverride || selectAdUnitRoot()
  // The list of stations and the keys of `adCodes` are looked up in upper case, so callers can
  // pass the id in either case.
  const station = stationId.toUpperCase()
  if (section?.toLowerCase() === 'splash' && selectStationsWithLowercaseSplashAdUnit().includes(station)) {
    // Only the first occurrence of the station in the root is replaced. With the root "/1/KPAL"
    // and the code "kp", the path is "/1/kp/splash" before `normalize`. Without a code, the root
    // stays as it is.
    const code = adCodes[station]
    return normalize(`${code ? root.replace(station, code) : root}/splash`)
  }
  // The section keeps its case here, so "Splash" stays "Splash" for stations outside the list.
  return normalize(`${root}/${!section || section === '/' ? selectAdDefaultHomeSection() : section}`)
}

export function selectAdsPublishingId() {
  const served = ld.get('adsPublishingId')
  return isNullOrWhitespace(served) ? selectPropertyConfigId() : served
}
export function selectPublisherBaseUrl() {
  const served = ld.get('publisherBaseUrl')
  if (!isNullOrWhitespace(served)) return served
  const siteSlug = selectSiteSlug()
  return siteSlug ? `https://${siteSlug}.com` : (selectBaseSiteUrl() ?? '')
}
export const selectAdProviderId = () => ld.get('dfpNetworkId')
export const selectAdDevelopmentPropertyId = () => ld.get('adDevelopmentPropertyId')
export const selectAppName = () => ld.get('appName')
export const selectAdNetworkBaseUrl = () => ld.get('adServiceBaseUrl')
export const selectAdsVideoParamsTemplate = () => ld.get('adsVideoParamsTemplate')
export const selectShortsAdsVideoParamsTemplate = () => ld.get('shortsAdsVideoParamsTemplate')
export const selectUID2 = withDefaults('uid2Config')

export const selectAdsNativeTemplateIdFeedItemNewsFeed = () => ld.get('adsNativeTemplateIdFeedItemNewsFeed')
export const selectAdsNativeTemplateIdFeedItemExplore = () => ld.get('adsNativeTemplateIdFeedItemExplore')
export const selectAdsNativeTemplateIdSponsorshipHeaderExplore = () =>
  ld.get('adsNativeTemplateIdSponsorshipHeaderExplore')
/**
 * Turns a numeric id into text. Without `?? ''`, a missing id would become the text "undefined".
 */
export const selectAdsNativeTemplateIdSponsorshipHeaderNewsFeed = () =>
  String(ld.get('adsNativeTemplateIdSponsorshipHeaderNewsFeed') ?? '')
export const selectAdsNativeSponsorhipHeaderSponsorByTemplateExplore = () =>
  ld.get('adsNativeSponsorhipHeaderSponsorByTemplateExplore')
export const selectAdsNativeSponsorhipHeaderSponsorByTemplateNewsFeed = () =>
  ld.get('adsNativeSponsorhipHeaderSponsorByTemplateNewsFeed')

/**
 * Callers share this one object as the fallback, so they must not change it.
 */
const NO_ZONES: QuorvexZoneIds = {
  largeBanner: '',
  mediumRectangle: '',
  flex: '',
  largeFlex: '',
  banner: '',
  outstream: '',
  instream: '',
  verticalVideo: '',
}

/** Zone ids from the flag service, or otherwise from the build configuration. Empty ids if neither has any. */
export function selectQuorvexZoneIds(): QuorvexZoneIds {
  try {
    const served = ld.get('quorvexZoneIds') as QuorvexZoneIds | null
    // An empty object counts as not served. Otherwise the served ids are returned as they are:
    // sizes missing there are not filled in from the build configuration.
    if (served && Object.keys(served).length > 0) return served
    return selectExtra().quorvexZoneIds ?? NO_ZONES
  } catch (caught) {
    reportError(caught, ERRORS.QUORVEX_ZONE_IDS)
    return NO_ZONES
  }
}
