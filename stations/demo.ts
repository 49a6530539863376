import { radarAccount } from './radarAccount'
import type { Station } from './types'

export const demo: Station = {
  androidPackage: 'example.brakmont.kpal',
  config: {
    propertyConfig: {
      id: 'KPAL',
      location: {
        zip: '98199',
        latitude: 47.65,
        longitude: -122.4,
        timezone: 'America/Los_Angeles',
        city: 'Port Alden',
      },
      siteSlug: 'kpal',
      gaTrackingId: 'UA-0000001-1',
      airshipProd: { appKey: 'demo-push-key', appSecret: 'demo-push-secret' },
      airshipQa: { appKey: 'demo-push-key-qa', appSecret: 'demo-push-secret-qa' },
      spotImSpotIdProd: 'sp_demoKPAL',
      spotImSpotIdQa: 'sp_demoKPALqa',
    },
    // The other invented hosts end in ".example". This one can't, because the app builds URLs such as
    // `https://{siteSlug}.com`.
    baseSiteUrl: 'https://www.example.com',
    associatedDomain: 'www.example.com',
    displayName: 'KPAL 8',
    flavor: 'kpal',
    siteSlug: 'example',
    ENVIRONMENT: 'Release',
    auth0Domain: 'login.brakmont.example',
    auth0Client: 'demo0client0id000000000000000001',
    launchDarklyKey: 'mob-demo-kpal',
    userAgent: 'BrakmontNews/1.0 (Android; KPAL)',
    wsiMemberId: 'demo-member',
    wsiMapId: 'demo-map',
    ...radarAccount,
    taboolaSiteSlug: 'kpal',
    playStoreLink: 'https://play.store.example/details?id=example.brakmont.kpal',
    appStoreLink: 'https://apps.store.example/kpal',
    stationUUID: '7f1a3c52-08de-4b6a-9d3e-5c2f60b1a8e4',
    theme: 'blue',
  },
}
