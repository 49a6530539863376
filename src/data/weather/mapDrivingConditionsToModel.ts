import { remoteDrivingConditions, type DrivingConditions } from './DrivingConditions'

/** Converts a time such as "5:00 PM" to the hour of the day, here 17. */
export function parseHourFromTimeString(text?: string): number | undefined {
  const [, digits, meridiem] = /^(\d+)(?::\d+)?\s*(AM|PM)$/i.exec(text ?? '') ?? []
  if (!digits || !meridiem) return undefined
  const hour = Number(digits)
  if (meridiem.toUpperCase() === 'PM') return hour === 12 ? 12 : hour + 12
  return hour === 12 ? 0 : hour
}

/** Converts the service's response to the app's format. Also accepts data that was stored in the app's format. */
export function mapDrivingConditionsToModel(block: unknown): DrivingConditions | undefined {
  const { current, contributingFactors, hourlyForecast, hourly } = remoteDrivingConditions(block) ?? {}
  if (!current) return undefined
  return {
    current: {
      headline: current.headline,
      description: current.description,
      severity: current.severity,
      summary: current.summary,
      riskLevel: current.riskLevel || current.riskLabel || undefined,
      score: current.score ?? current.ddiIndex,
      ddiCategory: current.ddiCategory,
      observationTime: current.observationTime,
      factors:
        contributingFactors?.map(({ type, label, value }) => ({ type, label, description: value })) ??
        current.factors ??
        [],
    },
    hourly:
      hourlyForecast?.map(({ time, riskLabel, ddiIndex }) => ({
        time,
        hour: parseHourFromTimeString(time),
        riskLevel: riskLabel,
        summary: riskLabel,
        score: ddiIndex,
      })) ??
      hourly ??
      [],
  }
}
