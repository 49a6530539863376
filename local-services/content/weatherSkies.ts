import type { Place } from './weatherPlaces'

export type Sky = {
  /** Condition codes for day and night, as in the app's icon tables. */
  day: number
  night: number
  text: string
  /** Chance of rain in per cent. */
  rain: number
  /** Danger on the roads, from 0 to 6. */
  risk: number
  visibleMiles: number
  /** Wind speed in mph. If missing, the wind is light. */
  wind?: number
}

const sky = (
  day: number,
  night: number,
  text: string,
  rain: number,
  risk: number,
  visibleMiles = 9,
): Sky => ({ day, night, text, rain, risk, visibleMiles })

/** Weather in the demo station's city today, as the demo's alerts announce it. */
export const storm: Sky = { ...sky(82, 107, 'Heavy Rain', 100, 5, 2), wind: 38 }

const mild: readonly Sky[] = [
  sky(66, 98, 'Partly Cloudy', 10, 0),
  sky(85, 97, 'Sunny', 0, 0, 10),
  sky(69, 99, 'Mostly Cloudy', 20, 1),
  sky(87, 106, 'Showers', 60, 3, 5),
  sky(65, 102, 'Mostly Sunny', 0, 0, 10),
  sky(70, 104, 'Fog', 10, 4, 0.25),
  sky(96, 95, 'Scattered Storms', 50, 3, 4),
  sky(67, 103, 'Cloudy', 20, 1),
  sky(82, 107, 'Rain', 90, 4, 3),
  sky(78, 78, 'Windy', 30, 2),
  sky(76, 105, 'Drizzle', 40, 2, 6),
  sky(72, 72, 'Haze', 0, 1, 4),
  sky(95, 101, 'Thunderstorms', 80, 5, 2),
  sky(75, 75, 'Smoke', 0, 3, 1),
  sky(84, 116, 'Strong Storms', 100, 6, 1),
]

const wintry: readonly Sky[] = [
  sky(83, 109, 'Snow', 80, 5, 1),
  sky(77, 108, 'Flurries', 30, 3, 4),
  sky(79, 79, 'Rain and Snow', 70, 4, 3),
  sky(88, 110, 'Sleet', 60, 5, 2),
  sky(80, 80, 'Blizzard', 100, 6, 0.25),
  sky(90, 111, 'Freezing Drizzle', 40, 6, 3),
  sky(74, 114, 'Snow Showers', 50, 4, 2),
  sky(89, 112, 'Freezing Rain', 70, 6, 2),
]

/** Every day, each place gets the next sky in the list, so that every sky can be seen somewhere regularly. */
export function skyOf({ nth }: Place, day: number, high: number): Sky {
  const skies = high < 38 ? wintry : mild
  return skies[(nth + day) % skies.length]!
}
