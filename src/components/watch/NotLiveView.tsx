/*
 * Shows a centred message and below it the live schedule. Both depend on `selectStationUUID`:
 * without an id, the message uses the text for stations without a schedule, and `LiveSchedule`
 * renders nothing.
 */
import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { selectStationUUID } from '@/config'
import type { selectWatchScreenStrings } from '@/data/strings'
import type { WatchShowtime } from '@/data/watch'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import { LiveSchedule } from './LiveSchedule'

type NotLiveViewProps = {
  strings: ReturnType<typeof selectWatchScreenStrings>['liveSection']
  theme: ApplicationTheme['watch']['screen']['liveSection']
  /**
   * Passed on unfiltered, because `LiveSchedule` picks the live ones itself and needs the others
   * for its link.
   */
  showtimes: WatchShowtime[]
  /**
   * Marks only the message, not the schedule below it.
   */
  testID?: string
}

/** Content of the live section while there are no live streams. */
export const NotLiveView = memo(function NotLiveView({
  strings,
  theme,
  showtimes,
  testID,
}: NotLiveViewProps) {
  return (
    <View>
      <View style={styles.message} testID={testID}>
        <Text accessibilityRole="header" style={[styles.header, theme.noContent.headerText]}>
          {strings.noContent.headerLabel}
        </Text>
        <Text style={[styles.body, theme.noContent.bodyText]}>
          {selectStationUUID() ? strings.noContent.bodyLabel : strings.noContent.bodyLabelWithoutSchedule}
        </Text>
      </View>
      <LiveSchedule strings={strings.schedule} theme={theme.schedule} showtimes={showtimes} />
    </View>
  )
})

/**
 * The theme's text styles follow `header` and `body` in the style arrays, so they override these
 * values where both set the same property.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'center', paddingHorizontal: 32, paddingVertical: 24, gap: 8 },
  header: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  body: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
})
