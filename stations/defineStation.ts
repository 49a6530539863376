import { radarAccount } from './radarAccount'
import type { BuildConfig, ColorSchemeName, PropertyConfig, Station } from './types'

type StationFacts = {
  /** Upper case, for example "KWZQ". */
  callLetters: string
  channel: number
  /** Domain name of the station's website, without ".com" or ".tv". */
  siteSlug: string
  /** Station's id in the program guide. Without an id, Watch shows no schedule. */
  stationUUID?: string
  theme: ColorSchemeName
  location: PropertyConfig['location']
  /** Services at which the station has no account yet. The app hides the features that need these services. */
  without?: readonly ('comments' | 'push' | 'radar' | 'recommendations' | 'signIn')[]
  phoneKeys?: Pick<BuildConfig, 'mobileAdsAppId' | 'googleMapsKey'>
}

/** Creates the configuration of a station whose accounts at outside services are named after its call letters. */
export function defineStation(facts: StationFacts): Station {
  const { callLetters, channel, siteSlug, stationUUID, theme, location, phoneKeys, without = [] } = facts
  const flavor = callLetters.toLowerCase()
  const androidPackage = `example.brakmont.${flavor}`
  const associatedDomain = `www.${flavor}.example`
  return {
    androidPackage,
    config: {
      propertyConfig: {
        id: callLetters,
        location,
        siteSlug: flavor,
        ...(!without.includes('push') && {
          airshipProd: { appKey: `${flavor}-push-key`, appSecret: `${flavor}-push-secret` },
          airshipQa: { appKey: `${flavor}-push-key-qa`, appSecret: `${flavor}-push-secret-qa` },
        }),
        ...(!without.includes('comments') && {
          spotImSpotIdProd: `sp_${callLetters}`,
          spotImSpotIdQa: `sp_${callLetters}qa`,
        }),
      },
      baseSiteUrl: `https://${associatedDomain}`,
      associatedDomain,
      displayName: `${callLetters} ${channel}`,
      flavor,
      siteSlug,
      ENVIRONMENT: 'Release',
      ...(!without.includes('signIn') && {
        auth0Domain: 'login.brakmont.example',
        auth0Client: `${flavor}-client`,
      }),
      launchDarklyKey: `mob-${flavor}`,
      userAgent: `BrakmontNews/1.0 (Android; ${callLetters})`,
      ...(!without.includes('radar') && {
        wsiMemberId: `${flavor}-member`,
        wsiMapId: `${flavor}-map`,
        ...radarAccount,
      }),
      ...(!without.includes('recommendations') && { taboolaSiteSlug: flavor }),
      playStoreLink: `https://play.store.example/details?id=${androidPackage}`,
      appStoreLink: `https://apps.store.example/${flavor}`,
      stationUUID,
      theme,
      ...phoneKeys,
    },
  }
}
