/*
 * Supplies the values of WJQV, whose website is one of those under .tv instead of .com.
 */
import { defineStation } from './defineStation'

export const wjqv = defineStation({
  callLetters: 'WJQV',
  channel: 7,
  siteSlug: 'wjqvexample',
  stationUUID: 'f3c5087e-2ad9-4b64-8e10-47db96a1c2f8',
  theme: 'blue',
  location: {
    zip: '14199',
    latitude: 42.73,
    longitude: -78.34,
    timezone: 'America/New_York',
    city: 'Harrow Falls',
  },
})
