import type { WeatherLocation } from '@/data/weather'

/** "Port Haskell, WA 98606" */
export const formatCityModelInformation = ({ title, zip }: WeatherLocation) => `${title} ${zip}`
