export enum DrivingConditionRiskLevel {
  Safe,
  Low,
  Moderate,
  Elevated,
  High,
  Severe,
  Extreme,
  Unknown,
}

const { Safe, Low, Moderate, Elevated, High, Severe, Extreme, Unknown } = DrivingConditionRiskLevel

/** Names of the theme colours for each level. */
export const RISK_LEVEL_KEYS = {
  [Safe]: 'safe',
  [Low]: 'low',
  [Moderate]: 'moderate',
  [Elevated]: 'elevated',
  [High]: 'high',
  [Severe]: 'severe',
  [Extreme]: 'extreme',
  [Unknown]: 'unknown',
} as const

const dark = 'text-drivingCondition-textDark'
const light = 'text-drivingCondition-textLight'

export const DRIVING_CONDITION_RISK_STYLES = {
  [Safe]: { label: 'SAFE', textClassName: dark },
  [Low]: { label: 'LOW', textClassName: dark },
  [Moderate]: { label: 'MODERATE', textClassName: dark },
  [Elevated]: { label: 'ELEVATED', textClassName: dark },
  [High]: { label: 'HIGH RISK', textClassName: dark },
  [Severe]: { label: 'SEVERE', textClassName: light },
  [Extreme]: { label: 'EXTREME', textClassName: light },
  [Unknown]: { label: 'UNKNOWN', textClassName: dark },
} as const

const levelsByWord = new Map([
  ['safe', Safe],
  ['low', Low],
  ['lowrisk', Low],
  ['moderate', Moderate],
  ['moderaterisk', Moderate],
  ['medium', Moderate],
  ['elevated', Elevated],
  ['elevatedrisk', Elevated],
  ['high', High],
  ['highrisk', High],
  ['severe', Severe],
  ['severerisk', Severe],
  ['extreme', Extreme],
  ['extremerisk', Extreme],
  ['unknown', Unknown],
])

export const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(value, min))

/** Rounds a driving risk score to a whole number from 0 to 6, as shown in the app. */
export const clampDdiIndex = (score: number) => Math.round(clamp(score, 0, 6))

const levelsByScore = [Safe, Low, Low, Moderate, High, High, Extreme]

export const riskLevelFromDdiIndex = (score: number): DrivingConditionRiskLevel =>
  levelsByScore[clampDdiIndex(score)]!

/** Parses a risk level of the weather service, such as "HIGH_RISK". Returns `Unknown` for other words. */
export const normalizeDrivingConditionRiskLevel = (word?: string): DrivingConditionRiskLevel =>
  levelsByWord.get((word ?? '').toLowerCase().replace(/[^a-z]/g, '')) ?? Unknown
