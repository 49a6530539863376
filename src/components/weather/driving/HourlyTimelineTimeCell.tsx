import { Text, useWindowDimensions, View } from 'react-native'
import { HourlyTimelineConnector } from './HourlyTimelineConnector'

export type TimelineHour = string | number | Date

/** Formats an hour such as 15, or the hour of a date, as "3:00 PM". Returns strings unchanged. */
export function formatHourlyTimelineHour(hour: TimelineHour = 0): string {
  if (typeof hour === 'string') return hour
  const ofDay = (((hour instanceof Date ? hour.getHours() : hour) % 24) + 24) % 24
  return `${ofDay % 12 || 12}:00 ${ofDay < 12 ? 'AM' : 'PM'}`
}

type HourlyTimelineTimeCellProps = { hour?: TimelineHour; index: number; testID: string }

export function HourlyTimelineTimeCell({ hour, index, testID }: HourlyTimelineTimeCellProps) {
  const { fontScale } = useWindowDimensions()
  // With a larger font, there is no room for an arrow between the times.
  const hasConnector = index < 2 && fontScale <= 1
  return (
    <View testID={testID}>
      {hasConnector && <HourlyTimelineConnector testID={`${testID}-connector`} />}
      <Text testID={`${testID}-time`} className="text-center text-xs text-grey-1200 dark:text-grey-600">
        {formatHourlyTimelineHour(hour)}
      </Text>
    </View>
  )
}
