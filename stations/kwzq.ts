/*
 * Supplies the values of KWZQ, which brings its own phone keys for ads and maps; these go into the
 * Android build.
 */
import { defineStation } from './defineStation'

export const kwzq = defineStation({
  callLetters: 'KWZQ',
  channel: 12,
  siteSlug: 'kwzqexample',
  stationUUID: 'c1f0a2d4-6b3e-4f19-8a57-2e9b7d40c816',
  theme: 'red',
  phoneKeys: {
    mobileAdsAppId: 'ca-app-pub-0000000000000012~0000000012',
    googleMapsKey: 'kwzq-maps-key',
  },
  location: {
    zip: '80199',
    latitude: 39.61,
    longitude: -105.22,
    timezone: 'America/Denver',
    city: 'Cedar Fork',
  },
})
