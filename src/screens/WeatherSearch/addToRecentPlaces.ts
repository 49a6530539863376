import { MAX_NUMBER_OF_PREVIOUS_LOCATIONS, type WeatherLocation } from '@/data/weather'

/**
 * Adds the chosen place to the recent places, newest first. Omits the station's place, because the search screen always
 * lists it.
 */
export const addToRecentPlaces = (
  chosen: WeatherLocation,
  recent: WeatherLocation[],
  stationPlace: WeatherLocation,
): WeatherLocation[] =>
  [chosen, ...recent.filter(({ title }) => title !== chosen.title)]
    .filter((place) => place !== stationPlace)
    .slice(0, MAX_NUMBER_OF_PREVIOUS_LOCATIONS)
