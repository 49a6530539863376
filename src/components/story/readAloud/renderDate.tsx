import { Text, type StyleProp, type TextStyle } from 'react-native'
import { getStationDate } from '@/lib/stationDate'

/** Renders a date as "Tue, March 5 2024, 09:07 AM". Renders nothing for an invalid date. */
export function renderDate(date: string, timeZone?: string, style?: StyleProp<TextStyle>) {
  const parts = getStationDate(date, timeZone)
  return parts && <Text style={style}>{`${parts.weekday}, ${parts.day} ${parts.year}, ${parts.time}`}</Text>
}
