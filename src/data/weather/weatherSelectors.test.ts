/*
 * Checks both temperature formats on records built by the real forecast mapping, so a change in
 * that mapping can fail here too.
 */
import { mapForecastToModel, selectHiLoTemperature, selectHiLoTemperatureV2 } from '.'
import { selectWeatherIconMapConfig } from '@/config'

const recordOf = (forecast: Parameters<typeof mapForecastToModel>[0]) => ({
  forecast: mapForecastToModel(forecast, selectWeatherIconMapConfig()),
})

// The two formats use different degree characters, ° and ˚. With only a high, the separator and
// the down arrow remain.
it.each([
  [{ origHiTempF: 88, origLoTempF: 71 }, '88° / 71°', '↑88˚ ↓71˚'],
  [{ origHiTempF: 88 }, '88° / ', '↑88˚ ↓'],
  [{}, '', ''],
])('formats the highest and lowest temperature of %j as %p', (day, text, withArrows) => {
  const record = recordOf({ weatherForecasts: [day] })
  expect(selectHiLoTemperature(record)).toBe(text)
  expect(selectHiLoTemperatureV2(record)).toBe(withArrows)
})
