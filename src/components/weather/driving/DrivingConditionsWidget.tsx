/*
 * Turns a raw driving record into a card. `normalizeDrivingConditions` checks and reshapes the
 * record once, and the gauge, the summary, the factors and the timeline all draw from that one
 * result. The ad slot below them receives the same score as the gauge. Tablets show two columns
 * side by side, while phones stack them.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { DrivingConditionsNativeAdSlot } from '@/components/ads'
import { Typography } from '@/components/kit/Typography'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import type { DrivingConditions } from '@/data/weather'
import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'
import { MAX_HEADING_SCALE } from '../SectionHeading'
import { ConditionSummary } from './ConditionSummary'
import { ContributingFactors } from './ContributingFactors'
import { RiskGauge } from './gauge/RiskGauge'
import { getTextValue } from './getTextValue'
import { HourlyTimeline } from './HourlyTimeline'
import { normalizeDrivingConditions } from './normalizeDrivingConditions'

type DrivingConditionsWidgetProps = {
  drivingConditions?: DrivingConditions | null
  city?: string
  stateAbbreviation?: string
  /**
   * Passed to the ad slot as `enabled`. It is off by default, so a screen has to ask for the ad.
   */
  ffDrivingConditionsAd?: boolean
  /** URL of the station's website, for the ad. */
  publisherBaseUrl?: string
  /** Path of the weather page on the station's website, for the ad. */
  navigationPath?: string
  /**
   * Prefix for the IDs of the parts, such as `driving-conditions-widget-title`. Changing it
   * renames them all.
   */
  testID?: string
  className?: string
}

/**
 * The keys must match the values of `useDeviceColorScheme`, and each list needs one colour for
 * each of the three `locations`. The light card is white down to the middle of the gradient and
 * then turns grey. The dark one has the same colour three times, so it looks flat.
 */
const gradientColors = {
  light: ['#FFFFFF', '#FFFFFF', '#E5E5E5'],
  dark: ['#141414', '#141414', '#141414'],
} as const

/** Card with the driving risk at a place, now and in the next hours. Renders nothing when required data is missing. */
export function DrivingConditionsWidget({
  drivingConditions,
  city,
  stateAbbreviation,
  ffDrivingConditionsAd = false,
  publisherBaseUrl = '',
  navigationPath = '/weather',
  testID = 'driving-conditions-widget',
  className = '',
}: DrivingConditionsWidgetProps) {
  const { isTablet } = useDeviceInfo()
  const colorScheme = useDeviceColorScheme()
  // Recomputed only when the record is another object. Until then the factors keep their identity
  // too, which lets the memoized `ContributingFactorItem` skip rendering.
  const shown = useMemo(() => normalizeDrivingConditions(drivingConditions), [drivingConditions])
  // Leaves out the whole card, including the ad slot. The hooks above have to run first, whether
  // or not there is a record.
  if (!shown) return null

  // Missing parts are dropped before joining, so a city without a state gives "Austin" and not
  // "Austin, ". If both are missing, the result is an empty string, and the `!!` below turns it
  // into false, because React Native can't render a bare string in a `View`.
  const location = [city, stateAbbreviation].map(getTextValue).filter(Boolean).join(', ')
  // Used for both columns. On tablets they get equal widths and the same minimum height, and their
  // content is spread from top to bottom.
  const column = isTablet ? 'min-h-[257px] flex-1 justify-between gap-4' : 'w-full items-center gap-4'

  return (
    <View testID={testID} className={`overflow-hidden rounded-xl ${className}`}>
      <View className="gap-4 overflow-hidden px-4 py-5">
        <LinearGradient
          colors={gradientColors[colorScheme]}
          locations={[0, 0.5, 1]}
          style={[StyleSheet.absoluteFill, isTablet && styles.longGradient]}
        />
        <View testID={`${testID}-header`}>
          <Typography
            testID={`${testID}-title`}
            type="weatherHeader"
            color="text"
            accessibilityRole="header"
            maxFontSizeMultiplier={MAX_HEADING_SCALE}
          >
            DRIVING CONDITIONS
          </Typography>
          {!!location && (
            <Typography testID={`${testID}-location`} color="text">
              {location}
            </Typography>
          )}
        </View>
        <View testID={`${testID}-content`} className="gap-4">
          <View testID={`${testID}-columns`} className={isTablet ? 'flex-row gap-6' : 'gap-4'}>
            <View testID={`${testID}-left-column`} className={column}>
              <View
                testID={`${testID}-score-gauge-bleed`}
                className={isTablet ? 'min-h-[120px] w-full grow' : 'w-full'}
              >
                <RiskGauge
                  testID={`${testID}-score-gauge`}
                  riskLabel={shown.riskLabel}
                  riskLevel={shown.riskLevel}
                  score={shown.score}
                  tablet={isTablet}
                />
              </View>
              <ConditionSummary
                testID={`${testID}-condition-summary`}
                headline={shown.headline}
                description={shown.description}
              />
            </View>
            <View testID={`${testID}-right-column`} className={column}>
              <ContributingFactors testID={`${testID}-contributing-factors`} factors={shown.factors} />
              <HourlyTimeline testID={`${testID}-hourly-timeline`} items={shown.hourlyItems} />
            </View>
          </View>
          <Typography testID={`${testID}-disclaimer`} type="small" color="aside" className="text-center">
            Conditions are for informational purposes only and may vary. Always use your own judgment and
            follow local guidance.
          </Typography>
        </View>
      </View>
      <DrivingConditionsNativeAdSlot
        enabled={ffDrivingConditionsAd}
        publisherBaseUrl={publisherBaseUrl}
        navigationPath={navigationPath}
        drivingRiskScore={shown.score}
      />
    </View>
  )
}

/**
 * The card clips the gradient, which is one and a half times as high as its container on tablets.
 * The middle colour stop then lies at 75% of the height, and the bottom edge is only a third of
 * the way from white to grey.
 */
const styles = StyleSheet.create({
  // On tablets, the darkest part of the gradient is below the card, where it is not visible.
  longGradient: { bottom: '-50%' },
})
