import { clamp } from '../drivingRisk'

export const RISK_GAUGE_SCALE_MAX = 6

export const DEGREES_PER_POINT = 65 / 3

/** Converts a score to the needle's rotation in degrees. 0 degrees is straight up, and angles increase clockwise. */
export const valueToRotationDeg = (value: number) =>
  (clamp(value, 0, RISK_GAUGE_SCALE_MAX) - RISK_GAUGE_SCALE_MAX / 2) * DEGREES_PER_POINT
