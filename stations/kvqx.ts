/*
 * Supplies the values of KVQX on channel 3. Longitudes west of Greenwich are negative, as in
 * -120.41.
 */
import { defineStation } from './defineStation'

export const kvqx = defineStation({
  callLetters: 'KVQX',
  channel: 3,
  siteSlug: 'kvqxexample',
  stationUUID: '29a6f81d-73eb-4c05-a4d9-b8e05c7f1362',
  theme: 'grey',
  location: {
    zip: '93399',
    latitude: 35.48,
    longitude: -120.41,
    timezone: 'America/Los_Angeles',
    city: 'Santa Perla',
  },
})
