/*
 * Looks up the icon and background of a condition code in the configured tables, with undefined
 * for whatever has no entry.
 */
import type { selectWeatherIconMapConfig } from '@/config'
import type { Numeric } from './WeatherModel'

/** Tables that map a condition code to its icon and background. */
export type IconMapConfig = ReturnType<typeof selectWeatherIconMapConfig>

export function weatherIconCodeToUrl(
  { codeToName, nameToUrl }: IconMapConfig,
  code: Numeric | undefined,
): string | undefined {
  // A falsy code, such as 0, counts as missing and is not looked up.
  const name = code ? codeToName[code] : undefined
  // An unknown code, a name without a URL and an empty URL all give undefined.
  return (name && nameToUrl[name]) || undefined
}

export function weatherBackgroundOf({ backgroundImageConfig }: IconMapConfig, code: Numeric | undefined) {
  const background = code ? backgroundImageConfig[code] : undefined
  return { backgroundImageUrl: background?.imageUrl, weatherBackgroundColor: background?.backgroundColor }
}
