import { clamp } from '../drivingRisk'

/** The top of the gauge's scale. */
export const RISK_GAUGE_SCALE_MAX = 6

export const DEGREES_PER_POINT = 65 / 3

/** How far the needle is turned from straight up, clockwise. */
export const valueToRotationDeg = (value: number) =>
  (clamp(value, 0, RISK_GAUGE_SCALE_MAX) - RISK_GAUGE_SCALE_MAX / 2) * DEGREES_PER_POINT
