/*
 * Checks the ad unit path and the targeting values for the ad on the driving conditions page.
 */
import {
  buildDrivingConditionsGamCustomTargeting,
  buildDrivingConditionsGamNativeAdUnitPath,
} from './drivingConditionsAd'

// A listed station is found in any letter case and replaced by its ad code, while an unlisted one
// such as "Kpal" keeps its spelling.
test('the ad unit of the driving conditions depends on the station', () => {
  expect(buildDrivingConditionsGamNativeAdUnitPath('123', 'kwzq')).toBe(
    '/123/KWZQNEWS1/News_App/Weather/Driving-Conditions',
  )
  expect(buildDrivingConditionsGamNativeAdUnitPath('123', 'Kpal')).toBe(
    '/123/Kpal/News_App/Weather/Driving-Conditions',
  )
})

// 2.5 checks that halves round up, and 7.49 that the score is not simply raised.
test.each([
  ['/weather', 2.5, true, '3'],
  ['weather', 7.49, false, '7'],
])(
  'builds the targeting for path %p, risk score %p and dark mode %p',
  (navigationPath, drivingRiskScore, darkMode, score) => {
    expect(
      buildDrivingConditionsGamCustomTargeting({ navigationPath, drivingRiskScore, darkMode }),
    ).toMatchObject({ path: 'weather', driving_risk_score: score, dark_mode: String(darkMode) })
  },
)
