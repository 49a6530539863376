import { listOf, number, recordOf, string, type Parsed } from '@/lib/parsers'

const drivingFactor = recordOf({ type: string, label: string, description: string, severity: string })
export type DrivingFactor = Parsed<typeof drivingFactor>

const drivingHour = recordOf({
  /** For example "5:00 PM". */
  time: string,
  hour: number,
  riskLevel: string,
  summary: string,
  score: number,
})
export type DrivingHour = Parsed<typeof drivingHour>

const remoteNow = recordOf({
  headline: string,
  description: string,
  severity: string,
  summary: string,
  /** For example "High Risk". */
  riskLevel: string,
  /** Risk from 0 to 6. */
  score: number,
  ddiCategory: string,
  observationTime: number,
  factors: listOf(drivingFactor),
  /** In the weather service's format, `riskLevel` and `score` are called `riskLabel` and `ddiIndex`. */
  riskLabel: string,
  ddiIndex: number,
})

/** Parses the weather service's format, and also the app's own format, in which the device stores the data. */
export const remoteDrivingConditions = recordOf({
  current: remoteNow,
  contributingFactors: listOf(recordOf({ type: string, label: string, value: string })),
  hourlyForecast: listOf(recordOf({ time: string, riskLabel: string, ddiIndex: number })),
  hourly: listOf(drivingHour),
})

export type DrivingConditions = {
  current: Omit<Parsed<typeof remoteNow>, 'factors' | 'riskLabel' | 'ddiIndex'> & { factors: DrivingFactor[] }
  hourly: DrivingHour[]
}
