/*
 * Gives `defineStation` the values that set KQJX apart; `chooseStation` finds the result under the
 * name of this export.
 */
import { defineStation } from './defineStation'

export const kqjx = defineStation({
  callLetters: 'KQJX',
  channel: 9,
  siteSlug: 'kqjxexample',
  stationUUID: 'e84b2c67-f05d-4a31-97ce-6d1f3ba85902',
  theme: 'blue',
  location: {
    zip: '67199',
    latitude: 37.94,
    longitude: -97.56,
    timezone: 'America/Chicago',
    city: 'Bluestem',
  },
})
