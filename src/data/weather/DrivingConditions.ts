import { listOf, number, recordOf, text, type Of } from '@/lib/kinds'

const drivingFactor = recordOf({ type: text, label: text, description: text, severity: text })
export type DrivingFactor = Of<typeof drivingFactor>

const drivingHour = recordOf({
  /** "5:00 PM" */
  time: text,
  hour: number,
  riskLevel: text,
  summary: text,
  score: number,
})
export type DrivingHour = Of<typeof drivingHour>

const remoteNow = recordOf({
  headline: text,
  description: text,
  severity: text,
  summary: text,
  /** In words, such as "High Risk". */
  riskLevel: text,
  /** The risk from 0 to 6. */
  score: number,
  ddiCategory: text,
  observationTime: number,
  factors: listOf(drivingFactor),
  /** The service's own names of level and score. */
  riskLabel: text,
  ddiIndex: number,
})

/** The service's own form; a record that has been mapped already fits it too. */
export const remoteDrivingConditions = recordOf({
  current: remoteNow,
  contributingFactors: listOf(recordOf({ type: text, label: text, value: text })),
  hourlyForecast: listOf(recordOf({ time: text, riskLabel: text, ddiIndex: number })),
  hourly: listOf(drivingHour),
})

export type DrivingConditions = {
  current: Omit<Of<typeof remoteNow>, 'factors' | 'riskLabel' | 'ddiIndex'> & { factors: DrivingFactor[] }
  hourly: DrivingHour[]
}
