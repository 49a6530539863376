import { stations } from '../../stations'
import { demo } from '../../stations/demo'
import type { Station } from '../../stations/types'

export type Place = {
  /** Index in `places`. */
  nth: number
  zip: string
  city: string
  state: string
  latitude: number
  longitude: number
  timezone: string
  /** Temperature difference from the demo station's city in °F. */
  warmth: number
}

/**
 * States by the first two digits of a zip code. If several states share these digits, this is the state with the most
 * people.
 */
const states = (
  'PR MA MA NH ME VT CT NJ NJ AE NY NY NY NY NY PA PA PA PA PA DC MD VA VA VA WV WV NC NC SC GA GA FL FL FL ' +
  'AL AL TN TN MS KY KY KY OH OH OH IN IN MI MI IA IA IA WI WI MN MN SD ND MT IL IL IL MO MO MO KS KS NE NE ' +
  'LA LA AR OK OK TX TX TX TX TX CO CO WY ID UT AZ AZ NM TX NV CA CA CA CA CA CA CA OR WA WA'
).split(' ')

const { location } = demo.config.propertyConfig

const near = (zip: string, city: string, north: number, east: number, warmth: number) => ({
  zip,
  city,
  latitude: Number((location.latitude + north).toFixed(2)),
  longitude: Number((location.longitude + east).toFixed(2)),
  timezone: location.timezone,
  warmth,
})

const homeOf = ({ config }: Station) => ({ ...config.propertyConfig.location, warmth: 0 })

/** Places with weather data: the demo station's home, places around it, and the homes of all other stations. */
export const places: readonly Place[] = [
  homeOf(demo),
  near('98601', 'Cedar Narrows', 0.12, 0.2, 1),
  near('98602', 'Whelan Falls', 0.31, 0.52, -3),
  near('98603', 'Dunmore Bay', -0.18, -0.09, 0),
  near('98604', 'Tarrow', 0.05, 0.44, 2),
  near('98605', 'Larkin Prairie', -0.26, 0.61, 4),
  near('98606', 'Port Haskell', -0.41, -0.03, 1),
  near('98607', 'Stillwater Bend', 0.22, 0.71, -1),
  near('98608', 'Ashby Junction', -0.33, 0.35, 3),
  near('98609', 'Marrow Creek', 0.47, 0.3, -2),
  near('98610', 'Pellan Island', 0.16, -0.31, 0),
  near('98611', 'Osprey Island', 0.24, -0.27, 0),
  near('98612', 'Tamsin Island', 0.07, -0.38, 1),
  // A mountain pass, 42 °F colder than the demo station's city, so that it is winter there all year.
  near('98613', 'Halvor Pass', 0.38, 0.98, -42),
  near('98614', 'Portage Glen', -0.08, 0.27, 1),
  near('98615', 'Port Lorne', -0.55, 0.03, 0),
  near('97990', 'Ridgeport', -2.2, 0.3, 5),
  near('97991', 'Norwell', -2.6, 0.9, 7),
  near('83990', 'Lake Corrin', 0.4, 5.8, -4),
  near('93990', 'Granite Bay Point', -9.8, 0.8, 14),
  ...Object.values(stations)
    .filter((station) => station !== demo)
    .map(homeOf),
].map((place, nth) => ({ ...place, nth, state: states[Number(place.zip.slice(0, 2))]! }))
