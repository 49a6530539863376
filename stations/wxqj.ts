/*
 * Supplies the values of WXQJ, which has to be listed in `stations/index.ts` before
 * `chooseStation` can find it.
 */
import { defineStation } from './defineStation'

export const wxqj = defineStation({
  callLetters: 'WXQJ',
  channel: 11,
  siteSlug: 'wxqjexample',
  stationUUID: '80d1e5b9-c64f-4727-93ab-f25e8c07d631',
  theme: 'red',
  location: {
    zip: '39099',
    latitude: 32.18,
    longitude: -90.63,
    timezone: 'America/Chicago',
    city: 'Magnolia Bend',
  },
})
