/*
 * Lists the live showtimes between separator lines, with a link to the full schedule below them.
 * The list is filtered, but the link hands the complete `showtimes` to the schedule screen, which
 * therefore also gets the programmes that are only on TV.
 */
import { Fragment, memo, useMemo } from 'react'
import { Text, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { selectStationUUID } from '@/config'
import type { WatchShowtime } from '@/data/watch'
import { navigate, SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import { generateScheduleStyles, type ScheduleTheme } from './schedule.styles'
import { ScheduleItem } from './ScheduleItem'

type LiveScheduleProps = {
  strings: { liveScheduleHeader: string; fullScheduleLink: string }
  theme: ScheduleTheme
  /**
   * `memo` compares this array by reference, so a new array renders the schedule again even if its
   * entries are the same.
   */
  showtimes: WatchShowtime[]
}

/**
 * The programmes that the app streams, and a link to the full schedule. Renders nothing if the station has no schedule.
 */
export const LiveSchedule = memo(function LiveSchedule({ strings, theme, showtimes }: LiveScheduleProps) {
  const styles = useMemo(() => generateScheduleStyles(theme), [theme])
  // Must stay below `useMemo`, because a hook may not be skipped in some renders.
  if (!selectStationUUID()) return null

  // If none is live, the header and separators disappear too and only the link remains. With one
  // live showtime out of three, the list has one item between two separators, and the link still
  // passes on all three.
  const live = showtimes.filter(({ isLive }) => isLive)
  return (
    <View>
      {live.length > 0 && (
        <>
          <Text accessibilityRole="header" style={styles.header}>
            {strings.liveScheduleHeader}
          </Text>
          {live.map((entry, at) => (
            <Fragment key={at}>
              <View style={styles.separator} />
              <ScheduleItem {...entry} theme={theme} />
            </Fragment>
          ))}
          <View style={styles.separator} />
        </>
      )}
      <View style={styles.linkRow}>
        <Text
          accessibilityRole="link"
          testID={Locators.FullLiveSchedule}
          style={styles.link}
          onPress={() => navigate(SCREENS.WATCH_SCHEDULE, { showtimes })}
        >
          {strings.fullScheduleLink}
        </Text>
        <IonIcon name="chevron-forward" size={16} color={theme.fullScheduleLink.color} />
      </View>
    </View>
  )
})
