import { mapForecastToModel, selectHiLoTemperature, selectHiLoTemperatureV2, selectHourlyForecast } from '.'
import { selectWeatherIconMapConfig } from '@/config'

const recordOf = (forecast: Parameters<typeof mapForecastToModel>[0]) => ({
  forecast: mapForecastToModel(forecast, selectWeatherIconMapConfig()),
})

afterEach(() => jest.useRealTimers())

it.each([
  [{ origHiTempF: 88, origLoTempF: 71 }, '88° / 71°', '↑88˚ ↓71˚'],
  [{ origHiTempF: 88 }, '88° / ', '↑88˚ ↓'],
  [{}, '', ''],
])('%j reads %p', (day, text, withArrows) => {
  const record = recordOf({ weatherForecasts: [day] })
  expect(selectHiLoTemperature(record)).toBe(text)
  expect(selectHiLoTemperatureV2(record)).toBe(withArrows)
})

it.each([
  { madeAt: '13:10', readAt: '14:20', times: ['Now', '3pm', '4pm'] },
  { madeAt: '12:50', readAt: '13:05', times: ['Now', '1pm', '2pm', '3pm'] },
  { madeAt: '23:10', readAt: '23:50', times: ['Now', '12am', '1am', '2am'] },
])('the hours made at $madeAt and read at $readAt', ({ madeAt, readAt, times }) => {
  jest.useFakeTimers({ now: new Date(`2026-07-20T${madeAt}`) })
  const record = recordOf({ hourlyForecasts: [1, 2, 3, 4].map((hourNum) => ({ hourNum })) })
  jest.setSystemTime(new Date(`2026-07-20T${readAt}`))
  for (let reading = 0; reading < 2; reading += 1)
    expect(selectHourlyForecast('Now', record).map(({ time }) => time)).toEqual(times)
})
