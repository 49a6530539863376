import { Text, useWindowDimensions, View } from 'react-native'
import { HourlyTimelineConnector } from './HourlyTimelineConnector'

export type TimelineHour = string | number | Date

/** "3:00 PM" for 15 or for a moment of that hour; a text stays as it is. */
export function formatHourlyTimelineHour(hour: TimelineHour = 0): string {
  if (typeof hour === 'string') return hour
  const ofDay = (((hour instanceof Date ? hour.getHours() : hour) % 24) + 24) % 24
  return `${ofDay % 12 || 12}:00 ${ofDay < 12 ? 'AM' : 'PM'}`
}

type HourlyTimelineTimeCellProps = { hour?: TimelineHour; index: number; testID: string }

export function HourlyTimelineTimeCell({ hour, index, testID }: HourlyTimelineTimeCellProps) {
  const { fontScale } = useWindowDimensions()
  // Larger times need the room between them.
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
