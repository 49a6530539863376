/*
 * Covers the plain functions behind the driving card, without rendering anything. Tables of cases
 * pin down how scores, risk words, factors and hours are turned into what the reader sees. The
 * last tests run a whole record through `normalizeDrivingConditions`, first for its result and
 * then for the gaps that make it return undefined.
 */
import type { DrivingConditions } from '@/data/weather'
import {
  clampDdiIndex,
  DrivingConditionRiskLevel as Level,
  normalizeDrivingConditionRiskLevel,
  riskLevelFromDdiIndex,
} from './drivingRisk'
import { getFactorMeta, getFactorValue } from './factorTexts'
import { valueToRotationDeg } from './gauge/valueToRotationDeg'
import { formatHourlyTimelineHour } from './HourlyTimelineTimeCell'
import { normalizeDrivingConditions } from './normalizeDrivingConditions'

test.each([
  [-2, 0, Level.Safe],
  [0.49, 0, Level.Safe],
  [0.5, 1, Level.Low],
  [2.49, 2, Level.Low],
  [2.5, 3, Level.Moderate],
  [3.5, 4, Level.High],
  [5.49, 5, Level.High],
  [5.5, 6, Level.Extreme],
  [9, 6, Level.Extreme],
])('a score of %p shows as %p', (score, shown, level) => {
  expect([clampDdiIndex(score), riskLevelFromDdiIndex(score)]).toEqual([shown, level])
})

// Only the letters a to z count, so " high-risk " and "HIGH_RISK" both become "highrisk". The rest
// must match as a whole: "modérate" shrinks to "modrate" and is unknown. "constructor" guards the
// lookup against names that plain objects inherit.
test.each([
  ['safe', Level.Safe],
  [' high-risk ', Level.High],
  ['HIGH_RISK', Level.High],
  ['Medium', Level.Moderate],
  ['Elevated Risk', Level.Elevated],
  ['Severe', Level.Severe],
  ['Very High', Level.Unknown],
  ['modérate', Level.Unknown],
  ['constructor', Level.Unknown],
  ['', Level.Unknown],
  [undefined, Level.Unknown],
])('reads the word %p as the risk level %p', (word, level) => {
  expect(normalizeDrivingConditionRiskLevel(word)).toBe(level)
})

// An unfamiliar type still gets a readable label and a general icon, and a blank one is called
// "Factor".
test.each([
  [{ type: 'WIND_SPEED', severity: 'high risk' }, 'weather-windy', 'Wind Speed', 'HIGH RISK'],
  [{ type: 'Wet Roads', description: ' soaked ' }, 'water-outline', 'Wet Roads', 'soaked'],
  [{ type: 'roadSpray' }, 'alert-circle-outline', 'Road Spray', 'UNKNOWN'],
  [{ type: 'ROAD-SPRAY' }, 'alert-circle-outline', 'ROAD SPRAY', 'UNKNOWN'],
  [{ type: ' ', description: 'Glare' }, 'alert-circle-outline', 'Factor', 'Glare'],
])('the factor %p has an icon, a label and a value', (factor, icon, label, value) => {
  expect(getFactorMeta(factor.type)).toMatchObject({ icon, label })
  expect(getFactorValue(factor)).toBe(value)
})

// Hours wrap around the day in both directions: 25 becomes 1, and -1 becomes 23. The minutes of a
// date are dropped. The date is built from local parts, so the case holds in any time zone.
test.each([
  ['3 PM', '3 PM'],
  [0, '12:00 AM'],
  [12, '12:00 PM'],
  [23, '11:00 PM'],
  [25, '1:00 AM'],
  [-1, '11:00 PM'],
  [new Date(2026, 0, 5, 15, 40), '3:00 PM'],
  [undefined, '12:00 AM'],
])('the hour %p is formatted as %p', (hour, text) => {
  expect(formatHourlyTimelineHour(hour)).toBe(text)
})

// The scale is linear around 3, with 65 / 3 degrees for each point: 4.5 gives 1.5 × 65 / 3 = 32.5.
test('the needle turns from -65 to 65 degrees, but no further', () => {
  expect([-1, 0, 3, 4.5, 6, 7].map(valueToRotationDeg)).toEqual([-65, -65, 0, 32.5, 65, 65])
})

const hour = { time: '5:00 PM', score: 1.2 }
/**
 * Mixes usable and unusable entries. The factor without a type and the hour with a blank time are
 * left out, which leaves exactly the three hours that a card needs.
 */
const record: DrivingConditions = {
  current: {
    headline: ' Wet Roads ',
    description: 'Slow down.',
    riskLevel: 'Elevated',
    score: 2.6,
    factors: [{ type: 'rain' }, { label: 'Only a label' }],
  },
  hourly: [hour, { hour: 18, score: 5 }, { time: ' ' }, { time: '7:00 PM', riskLevel: 'Severe' }],
}

// The score 2.6 is rounded to 3, so the level is Moderate although the label says "Elevated". The
// last hour has no score and takes its level from its word instead.
test("the card shows the service's risk label in the colours of the score", () => {
  expect(normalizeDrivingConditions(record)).toEqual({
    headline: 'Wet Roads',
    description: 'Slow down.',
    riskLabel: 'Elevated',
    riskLevel: Level.Moderate,
    score: 3,
    factors: [{ type: 'rain' }],
    hourlyItems: [
      { hour: '5:00 PM', riskLevel: Level.Low, score: 1 },
      { hour: 18, riskLevel: Level.High, score: 5 },
      { hour: '7:00 PM', riskLevel: Level.Severe },
    ],
  })
  // A blank label counts as missing, so the label of the score's level takes its place.
  const wordless = { ...record, current: { ...record.current, riskLevel: ' ' } }
  expect(normalizeDrivingConditions(wordless)?.riskLabel).toBe('MODERATE')
})

// Each row breaks one requirement of the otherwise valid record. The second column overrides
// fields of `current`, the third those of the record itself.
test.each([
  ['a headline', { headline: ' ' }, {}],
  ['a description', { description: undefined }, {}],
  ['a number as score', { score: '3' as unknown as number }, {}],
  ['a factor that has a type', { factors: [{ label: 'Wind' }] }, {}],
  ['three hours', {}, { hourly: [hour, hour] }],
])('there is no card without %s', (_, current, rest) => {
  expect(
    normalizeDrivingConditions({ ...record, ...rest, current: { ...record.current, ...current } }),
  ).toBeUndefined()
})
