/*
 * Checks and cleans a driving conditions record, so that the card gets either complete data or
 * nothing. Texts are trimmed, factors and hours without usable content are dropped, and only then
 * are the remaining ones counted. Risk levels are derived from scores where there is a score.
 */
import type { DrivingConditions, DrivingFactor, DrivingHour } from '@/data/weather'
import {
  clampDdiIndex,
  DRIVING_CONDITION_RISK_STYLES,
  normalizeDrivingConditionRiskLevel,
  riskLevelFromDdiIndex,
  type DrivingConditionRiskLevel,
} from './drivingRisk'
import { getTextValue } from './getTextValue'
import type { HourlyTimelineItem } from './HourlyTimeline'

export type DrivingConditionsViewData = {
  headline: string
  description: string
  /** Risk label from the service. May not match `riskLevel`, which the app derives from the score. */
  riskLabel: string
  riskLevel: DrivingConditionRiskLevel
  score: number
  factors: DrivingFactor[]
  hourlyItems: HourlyTimelineItem[]
}

/**
 * Counted after filtering: three hours, one of them with neither score nor time, are too few.
 */
const MIN_HOURS = 3

/**
 * Doesn't convert its argument, so the string "4" is rejected, as are NaN and the infinities.
 */
export const isFiniteNumber = (value: unknown): value is number => Number.isFinite(value)

/**
 * An hour with a time but no finite score keeps the level from the service and gets no `score`
 * property.
 */
export const getHourlyItems = (hourly: DrivingHour[]): HourlyTimelineItem[] =>
  hourly
    .filter(({ score, time }) => isFiniteNumber(score) || getTextValue(time))
    .map(({ score, time, hour, riskLevel }) => ({
      hour: getTextValue(time) ?? hour,
      ...(isFiniteNumber(score)
        ? { riskLevel: riskLevelFromDdiIndex(score), score: clampDdiIndex(score) }
        : { riskLevel: normalizeDrivingConditionRiskLevel(riskLevel) }),
    }))

/** Returns undefined if the record lacks data that the driving conditions card needs. */
export function normalizeDrivingConditions(
  record?: DrivingConditions | null,
): DrivingConditionsViewData | undefined {
  // The empty object lets a missing record take the normal path: its fields are undefined, and the
  // checks below return undefined.
  const { headline, description, riskLevel: word, score, factors } = record?.current ?? {}
  const shownHeadline = getTextValue(headline)
  const shownDescription = getTextValue(description)
  // One of the two texts is enough, since a factor without a type still has a description to show.
  const shownFactors = (factors ?? []).filter(
    (factor) => getTextValue(factor.type) ?? getTextValue(factor.description),
  )
  const hourlyItems = getHourlyItems(record?.hourly ?? [])

  if (!shownHeadline || !shownDescription || !isFiniteNumber(score)) return undefined
  if (shownFactors.length === 0 || hourlyItems.length < MIN_HOURS) return undefined

  const riskLevel = riskLevelFromDdiIndex(score)
  return {
    headline: shownHeadline,
    description: shownDescription,
    riskLabel: getTextValue(word) ?? DRIVING_CONDITION_RISK_STYLES[riskLevel].label,
    riskLevel,
    score: clampDdiIndex(score),
    factors: shownFactors,
    hourlyItems,
  }
}
