import type { ForecastDay } from '@/data/weather'

/** Today's forecast in words, for when the meteorologists have written none. */
export function generateLatestForecastRichText(dailyForecasts: ForecastDay[] = []): string {
  const [today] = dailyForecasts
  if (!today) return ''
  const { phraseDay = '', phraseNight = '' } = today
  return `<strong>Today</strong><p>${phraseDay}</p><strong>Tonight</strong><p>${phraseNight}</p>`
}
