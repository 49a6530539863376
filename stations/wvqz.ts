/*
 * Supplies the values of WVQZ on channel 13, in Eastern time under the separate zone name
 * America/Detroit.
 */
import { defineStation } from './defineStation'

export const wvqz = defineStation({
  callLetters: 'WVQZ',
  channel: 13,
  siteSlug: 'wvqzexample',
  stationUUID: '46cb97a2-e13f-4850-bd7e-a90c5f2d8163',
  theme: 'blue',
  location: {
    zip: '49599',
    latitude: 43.12,
    longitude: -85.47,
    timezone: 'America/Detroit',
    city: 'Lakemoor',
  },
})
