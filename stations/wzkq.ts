/*
 * Supplies the values of WZKQ. The zip is text, since a number would drop the leading zero.
 */
import { defineStation } from './defineStation'

export const wzkq = defineStation({
  callLetters: 'WZKQ',
  channel: 4,
  siteSlug: 'wzkqexample',
  stationUUID: 'b72e4f9c-5d08-4e6a-a1c3-0f9d62b785e4',
  theme: 'red',
  location: {
    zip: '04199',
    latitude: 43.87,
    longitude: -70.18,
    timezone: 'America/New_York',
    city: 'Port Sorrel',
  },
})
