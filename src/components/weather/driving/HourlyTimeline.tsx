/*
 * Draws the coming hours as two rows, times above and risk pills below. Both rows use the same
 * slice of `items`, the same gap and cells of equal width, so each pill stands under its own time.
 */
import { Text, View } from 'react-native'
import { DRIVING_CONDITIONS_COLUMN_GAP_CLASS } from './columnGap'
import type { DrivingConditionRiskLevel } from './drivingRisk'
import { HourlyTimelineTimeCell, type TimelineHour } from './HourlyTimelineTimeCell'
import { RiskPill } from './RiskPill'

export type HourlyTimelineItem = {
  /**
   * Strings are shown as they are. A missing hour is not left blank: it is formatted like 0, as
   * "12:00 AM".
   */
  hour?: TimelineHour
  /**
   * Sets the colours and the default label of the pill. It is not derived from `score` here, so
   * the caller has to keep the two consistent.
   */
  riskLevel: DrivingConditionRiskLevel
  /** Risk score from 0 to 6. */
  score?: number
  /** Replaces the default label of the risk level. */
  label?: string
}

type HourlyTimelineProps = { items: HourlyTimelineItem[]; title?: string; testID?: string }

/**
 * The default title and the `index < 2` check for arrows in `HourlyTimelineTimeCell` also assume
 * three hours, so change them together.
 */
const SHOWN_HOURS = 3
const row = `flex-row ${DRIVING_CONDITIONS_COLUMN_GAP_CLASS}`

/** Driving risk of the next three hours. Renders nothing when fewer hours are available. */
export function HourlyTimeline({
  items,
  title = 'Next 3 Hours',
  testID = 'hourly-timeline',
}: HourlyTimelineProps) {
  if (items.length < SHOWN_HOURS) return null
  const shown = items.slice(0, SHOWN_HOURS)

  return (
    <View testID={testID} className="w-full gap-2">
      <Text testID={`${testID}-title`} className="text-center text-base font-bold text-text">
        {title}
      </Text>
      <View testID={`${testID}-grid`} className="gap-2">
        <View testID={`${testID}-time-row`} className={row}>
          {shown.map(({ hour }, index) => (
            <View key={index} testID={`${testID}-column-${index}`} className="flex-1">
              <HourlyTimelineTimeCell hour={hour} index={index} testID={`${testID}-item-${index}`} />
            </View>
          ))}
        </View>
        <View testID={`${testID}-badge-row`} className={row}>
          {shown.map(({ riskLevel, label, score }, index) => (
            <View key={index} testID={`${testID}-item-${index}-badge-cell`} className="flex-1">
              <RiskPill
                testID={`${testID}-item-${index}`}
                className="max-w-full"
                riskLevel={riskLevel}
                label={label}
                score={score}
              />
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}
