import { clamp } from '../drivingRisk'

/** Highest score on the gauge. */
export const RISK_GAUGE_SCALE_MAX = 6

export const DEGREES_PER_POINT = 65 / 3

/** Rotation of the needle in degrees, clockwise. At 0, it points straight up. */
export const valueToRotationDeg = (value: number) =>
  (clamp(value, 0, RISK_GAUGE_SCALE_MAX) - RISK_GAUGE_SCALE_MAX / 2) * DEGREES_PER_POINT
