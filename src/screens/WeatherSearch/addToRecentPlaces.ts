import { MAX_NUMBER_OF_PREVIOUS_LOCATIONS, type WeatherLocation } from '@/data/weather'

/** The recent places after a choice, newest first. The station's own is always offered, so it is not among them. */
export const addToRecentPlaces = (
  chosen: WeatherLocation,
  recent: WeatherLocation[],
  stationPlace: WeatherLocation,
): WeatherLocation[] =>
  [chosen, ...recent.filter(({ title }) => title !== chosen.title)]
    .filter((place) => place !== stationPlace)
    .slice(0, MAX_NUMBER_OF_PREVIOUS_LOCATIONS)
