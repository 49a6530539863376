/*
 * Shows a story's date as one line of text put together from the parts that `getStationDate`
 * returns, and shows nothing when it returns none.
 */
import { Text } from 'react-native'
import { getStationDate } from '@/lib/stationDate'
import type { HeroStyles } from './HeroSection.styles'

type RenderDateProps = {
  styles: HeroStyles
  date?: string
  stationTimezone?: string
  isUpdated?: boolean
  testID: string
}

/**
 * `isUpdated` only adds the bold word in front of the date. It doesn't choose which date is shown.
 */
export function RenderDate({ styles, date, stationTimezone, isUpdated = false, testID }: RenderDateProps) {
  const parts = getStationDate(date, stationTimezone)
  if (!parts) return null
  return (
    <Text style={styles.date} testID={testID}>
      {isUpdated && <Text style={styles.bold}>Updated </Text>}
      {`${parts.weekday}, ${parts.day}, ${parts.year} at ${parts.time}`}
    </Text>
  )
}
