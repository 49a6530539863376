import type { WeatherLocation } from '@/data/weather'

/** Formats a place as in "Port Haskell, WA 98606". */
export const formatCityModelInformation = ({ title, zip }: WeatherLocation) => `${title} ${zip}`
