/*
 * Derives a driving report from a sky, a wind speed and a timezone. The sky's `risk`, from 0 to 6,
 * is the index into both lists below, so they have to keep seven entries each, in the same order
 * of danger. The clock sets the observation time and the hours of the forecast.
 */
import type { Sky } from './weatherSkies'

const HOUR = 3_600_000
const words = [
  'Safe',
  'Low Risk',
  'Low Risk',
  'Moderate Risk',
  'High Risk',
  'High Risk',
  'Extreme Risk',
] as const

const advice = [
  ['Clear Roads', 'Roads are in good shape. Enjoy the drive.'],
  ['Mostly Clear Roads', 'Expect a few damp spots under the trees.'],
  ['Damp Roads', 'Leave a little more room than usual.'],
  ['Wet Roads', 'Slow down, keep your distance and turn your lights on.'],
  ['Slick Roads', 'Bridges and ramps are slippery. Allow extra time.'],
  ['Dangerous Roads', 'Stay off the roads if you can. Crews are out.'],
  ['Roads Not Advised', 'Do not drive unless you must. Several roads may close.'],
] as const

/** Driving conditions in this weather, now and in the next three hours. */
export function drivingOf(sky: Sky, wind: number, timezone: string) {
  const { risk, rain, visibleMiles } = sky
  const [headline, description] = advice[risk]!
  // Formats an hour as `3 PM` in the given timezone. The replacement below swaps the space for
  // `:00 `, which makes `3:00 PM`.
  const hour = new Intl.DateTimeFormat('en-US', { timeZone: timezone, hour: 'numeric', hour12: true })
  return {
    current: {
      headline,
      description,
      riskLabel: words[risk],
      ddiIndex: risk,
      ddiCategory: risk > 1 ? 'Wet' : 'Dry',
      observationTime: Date.now(),
    },
    contributingFactors: [
      { type: 'wind', label: 'Wind Speed', value: `${wind} mph` },
      { type: 'precipitation', label: 'Precipitation', value: `${(rain / 400).toFixed(2)} in/hr` },
      { type: 'visibility', label: 'Visibility', value: `${visibleMiles} Miles` },
    ],
    hourlyForecast: [0, -1, -2].map((change, nth) => {
      // Eases the risk by one step an hour and stops at 0: risk 5 gives 5, 4, 3, and risk 1 gives
      // 1, 0, 0.
      const later = Math.max(0, risk + change)
      return {
        time: hour.format(Date.now() + (nth + 1) * HOUR).replace(/\s/, ':00 '),
        riskLabel: words[later],
        ddiIndex: later,
      }
    }),
  }
}
