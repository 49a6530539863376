import { listOf, number, recordOf, text, type Of } from '@/lib/kinds'

const drivingFactor = recordOf({ type: text, label: text, description: text, severity: text })
export type DrivingFactor = Of<typeof drivingFactor>

const drivingHour = recordOf({
  /** For example "5:00 PM". */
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
  /** For example "High Risk". */
  riskLevel: text,
  /** Risk from 0 to 6. */
  score: number,
  ddiCategory: text,
  observationTime: number,
  factors: listOf(drivingFactor),
  /** `riskLabel` and `ddiIndex` are the service's names for `riskLevel` and `score`. */
  riskLabel: text,
  ddiIndex: number,
})

/** Accepts the service's response and also stored data that has already been mapped. */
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
