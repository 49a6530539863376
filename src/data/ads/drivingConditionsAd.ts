/*
 * Builds the ad unit path and the custom targeting for the ad on the driving conditions page.
 */
import { adCodes } from '@stations/adCodes'
import { PAGE_TYPES } from './targetingInfo'

/**
 * The lookup uses upper case, so the keys of `adCodes` must be upper case too. Without an entry,
 * the id is returned unchanged.
 */
const normalizePublishingIdForGamPath = (publishingId: string) =>
  adCodes[publishingId.toUpperCase()] ?? publishingId

export const buildDrivingConditionsGamNativeAdUnitPath = (
  networkCode: string | number,
  publishingId: string,
) => `/${networkCode}/${normalizePublishingIdForGamPath(publishingId)}/News_App/Weather/Driving-Conditions`

type DrivingConditionsTargeting = { navigationPath: string; drivingRiskScore: number; darkMode: boolean }

/**
 * Numbers and booleans are turned into strings, so a score of 3.6 is sent as "4". Only one leading
 * slash is removed from the path: "/weather/map" becomes "weather/map".
 */
export const buildDrivingConditionsGamCustomTargeting = ({
  navigationPath,
  drivingRiskScore,
  darkMode,
}: DrivingConditionsTargeting) => ({
  pos: 'driving-conditions',
  path: navigationPath.replace(/^\//, ''),
  page: PAGE_TYPES.weather,
  video: 'false',
  driving_risk_score: String(Math.round(drivingRiskScore)),
  dark_mode: String(darkMode),
})
