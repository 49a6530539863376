import type { ForecastDay } from '@/data/weather'

/** HTML with the forecast phrases for today and tonight, for when the meteorologists haven't written a forecast. */
export function generateLatestForecastRichText(dailyForecasts: ForecastDay[] = []): string {
  const [today] = dailyForecasts
  if (!today) return ''
  const { phraseDay = '', phraseNight = '' } = today
  return `<strong>Today</strong><p>${phraseDay}</p><strong>Tonight</strong><p>${phraseNight}</p>`
}
