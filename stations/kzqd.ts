/*
 * Supplies the values of KZQD. Its time zone, unlike America/Denver, has no daylight saving time.
 */
import { defineStation } from './defineStation'

export const kzqd = defineStation({
  callLetters: 'KZQD',
  channel: 5,
  siteSlug: 'kzqdexample',
  stationUUID: '5e7d9b30-14ca-4d82-b6f1-90a3c8e2f574',
  theme: 'grey',
  location: {
    zip: '86099',
    latitude: 34.52,
    longitude: -111.87,
    timezone: 'America/Phoenix',
    city: 'Mesa Larga',
  },
})
