/*
 * Draws the risk gauge as two layers: the art with dial and needle, and above it a disc with the
 * score, the maximum and the risk pill. The score takes two paths: `useNeedle` converts it to an
 * animated rotation, and the disc shows it as a clamped number. Sizes are percentages of the
 * gauge, so the drawing scales with its container.
 */
import { useRef } from 'react'
import { Text, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useDeviceColorScheme } from '@/theme/useDeviceColorScheme'
import { clampDdiIndex, type DrivingConditionRiskLevel } from '../drivingRisk'
import { RiskPill } from '../RiskPill'
import { SvgArrowLongDark, SvgArrowLongLight } from './SvgArrowLong'
import { SvgGaugeDark, SvgGaugeLight } from './SvgGauge'
import { useNeedle } from './useNeedle'
import { RISK_GAUGE_SCALE_MAX } from './valueToRotationDeg'

type RiskGaugeProps = {
  /**
   * Only the text of the pill. The level is passed separately, so the two may come from different
   * sources.
   */
  riskLabel: string
  riskLevel: DrivingConditionRiskLevel
  /** Risk score from 0 to 6. */
  score: number
  /**
   * Narrows the disc, moves it further up and limits the gauge to the height of its parent.
   */
  tablet?: boolean
  /**
   * Prefix for the test IDs of the inner views, such as `risk-gauge-needle` and
   * `risk-gauge-score`.
   */
  testID?: string
  className?: string
}

/**
 * `toPercent(27, 375)` is "7.2%".
 */
export const toPercent = (part: number, whole: number): `${number}%` => `${(part / whole) * 100}%`

/**
 * Returns a plain number, to which the caller adds the percent sign: 72 on tablets and about 77.3
 * on phones.
 */
export const scoreDiscWidthPercent = (tablet: boolean) => (tablet ? 72 : (290 / 375) * 100)

/** Layer with the dial and the needle. With another width, the needle would not rotate around the hub of the dial. */
const artLayer = { width: '108%', left: '-4%' } as const

/**
 * The centre of this box must be on the hub of the dial, because the box rotates around its
 * centre. In a gauge 375 wide and 165 high, the art layer is 405 wide. The needle is then 29.16
 * wide and 351 high and starts at 24.5, so its centre is at 24.5 + 175.5 = 200, the height of the
 * hub in `SvgGauge`.
 */
const needleBox = {
  left: toPercent(174.5, 375),
  top: toPercent(24.5, 165),
  width: toPercent(27, 375),
  aspectRatio: 27 / 325,
} as const

/** Gauge from 0 to 6 with a needle. The score and its label are on the disc in the middle. */
export function RiskGauge({
  riskLabel,
  riskLevel,
  score,
  tablet = false,
  testID = 'risk-gauge',
  className = '',
}: RiskGaugeProps) {
  const isDark = useDeviceColorScheme() === 'dark'
  // Stays null unless `isObserved` is true, because the sentinel view is rendered only then.
  const sentinel = useRef<View>(null)
  const { isObserved, needleStyle } = useNeedle(score, sentinel)
  const Dial = isDark ? SvgGaugeDark : SvgGaugeLight
  const Needle = isDark ? SvgArrowLongDark : SvgArrowLongLight

  // The disc comes after the art layer and covers the middle of the dial. In a phone gauge 375
  // wide, it is 290 high while the gauge has only 165, so `overflow-hidden` on the outer view cuts
  // off its lower part.
  return (
    <View
      testID={testID}
      className={`w-full overflow-hidden ${tablet ? 'max-h-full self-center' : ''} ${className}`}
      style={{ aspectRatio: 375 / 165 }}
    >
      <View testID={`${testID}-art-layer`} className="absolute h-full overflow-hidden" style={artLayer}>
        <Dial testID={`${testID}-art`} width="100%" height="100%" />
        <Animated.View
          testID={`${testID}-needle`}
          style={[{ position: 'absolute', pointerEvents: 'none' }, needleBox, needleStyle]}
        >
          <Needle width="100%" height="100%" />
        </Animated.View>
        {isObserved && (
          <View
            ref={sentinel}
            testID={`${testID}-visibility-sentinel`}
            collapsable={false}
            className="absolute bottom-0 h-px w-full"
          />
        )}
      </View>
      <View
        testID={`${testID}-score-overlay`}
        className="pointer-events-none absolute inset-0 items-center"
        // A quarter of the width. All percentage paddings are relative to the width, not the height.
        style={{ paddingTop: '25%' }}
      >
        <View
          className={`aspect-square items-center gap-2 rounded-full bg-background pt-2 shadow-md ${tablet ? '-mt-12' : '-mt-10'}`}
          style={{ width: `${scoreDiscWidthPercent(tablet)}%` }}
        >
          <View className="flex-row items-end">
            <Text
              testID={`${testID}-score`}
              allowFontScaling={false}
              className="text-[40px] font-black leading-[42px] text-text"
            >
              {clampDdiIndex(score)}
            </Text>
            <Text allowFontScaling={false} className="pb-0.5 text-xl font-bold text-text">
              /{RISK_GAUGE_SCALE_MAX}
            </Text>
          </View>
          <RiskPill testID={`${testID}-risk`} size="lg" riskLevel={riskLevel} label={riskLabel} />
        </View>
      </View>
    </View>
  )
}
