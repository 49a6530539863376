/*
 * Lists the station's showtimes below a short message. The theme is turned into styles once and is
 * also handed to the schedule items, so the screen and its rows share one look. The screen loads
 * nothing itself and shows what it gets in `showtimes`.
 */
import { useMemo } from 'react'
import { Text, View } from 'react-native'
import { List } from '@/components/kit/list'
import { generateScheduleStyles, ScheduleItem, type ScheduleTheme } from '@/components/watch'
import type { WatchShowtime } from '@/data/watch'

const MESSAGE = 'Catch our live news broadcasts on the app, while the rest of the schedule awaits you on TV!'

type WatchScheduleScreenProps = { showtimes: WatchShowtime[]; theme: ScheduleTheme }

export function WatchScheduleScreen({ showtimes, theme }: WatchScheduleScreenProps) {
  const styles = useMemo(() => generateScheduleStyles(theme), [theme])
  // One element serves below the message and below the rows. Because a row brings its own
  // separator, the last row has a line under it too.
  const separator = <View style={styles.separator} />
  return (
    <View style={styles.screen}>
      <List
        data={showtimes}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <>
            <Text style={styles.message}>{MESSAGE}</Text>
            {separator}
          </>
        }
        renderItem={({ item }) => (
          <>
            <ScheduleItem {...item} theme={theme} />
            {separator}
          </>
        )}
      />
    </View>
  )
}
