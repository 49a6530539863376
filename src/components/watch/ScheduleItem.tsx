/*
 * Renders one row of the schedule: a "LIVE" or "TV" tag with the start time, and the title. The
 * styles are built again for each new `theme` object, so a list should pass the same one to its
 * rows.
 */
import { useMemo } from 'react'
import { Text, View } from 'react-native'
import type { WatchShowtime } from '@/data/watch'
import { Locators } from '@/theme/Locators'
import { generateScheduleStyles, type ScheduleTheme } from './schedule.styles'

/** A programme in the schedule. The app streams the live programmes. The others are only on TV. */
export function ScheduleItem({ title, startTime, isLive, theme }: WatchShowtime & { theme: ScheduleTheme }) {
  const styles = useMemo(() => generateScheduleStyles(theme), [theme])
  // Used for the start time and the title. The tag has its own `liveTag` style when live.
  const color = isLive ? styles.live : styles.notLive
  return (
    <View style={styles.item}>
      <View style={styles.time}>
        <Text testID={Locators.LiveIcon} style={[styles.tag, isLive ? styles.liveTag : styles.notLive]}>
          {isLive ? 'LIVE' : 'TV'}
        </Text>
        <Text testID={Locators.ScheduleTime} style={[styles.startTime, color]}>
          {startTime}
        </Text>
      </View>
      <View testID={Locators.ShowTitle} style={styles.title}>
        <Text style={[styles.titleText, color]}>{title}</Text>
      </View>
    </View>
  )
}
