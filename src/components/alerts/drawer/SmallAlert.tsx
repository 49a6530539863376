/*
 * Shows an alert as a strip of fixed height with its tag and a shortened title. A phone stacks the
 * two, while a tablet puts them side by side. Pressing the title passes the deep link to
 * `onLinkPress`; without a link, the title is plain text with no chevron.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { IonIcon } from '@/components/kit/icons'
import { useDeviceInfo } from '@/components/kit/useDeviceInfo'
import { AlertTypes } from '@/config'
import type { DrawerTheme, LinkPressHandler } from './AlertItem'
import { AlertTag, hasAlertTag, MAX_FONT_SCALE } from './AlertTag'
import type { DrawerAlert } from './useDrawerAlerts'

type SmallAlertProps = { alert: DrawerAlert; theme: DrawerTheme; onLinkPress: LinkPressHandler }

/** An alert in the collapsed drawer. */
export function SmallAlert({ alert, theme, onLinkPress }: SmallAlertProps) {
  const { isTablet } = useDeviceInfo()
  const { title, deepLink, alertType } = alert
  // The chevron shares this colour with the title, unlike in `LargeAlert`, where it has the colour
  // of the alert's type.
  const color =
    alertType === AlertTypes.SCHOOL_CLOSURE ? theme.schoolAlertTextColor : theme.expandedTitleColor

  // The line limit keeps the phone's text within 35 points. Two title lines take 30 at normal font
  // size; beside a tag, one line and the gap take 18 and leave 17 for the tag.
  return (
    <View style={[styles.strip, isTablet && styles.tabletStrip]}>
      <AlertTag alert={alert} theme={theme} fontSize={isTablet ? 11 : 9} />
      <TouchableOpacity
        disabled={!deepLink}
        accessibilityRole={deepLink ? 'link' : undefined}
        onPress={() => onLinkPress(deepLink, { content_name: 'URGENT ALERT', content_text: title })}
        style={styles.titleRow}
        testID="small-alert"
      >
        <Text
          numberOfLines={isTablet || hasAlertTag(alert) ? 1 : 2}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={[styles.title, isTablet && styles.tabletTitle, { color }]}
        >
          {title}
        </Text>
        {!!deepLink && <IonIcon name="chevron-forward-outline" size={16} color={color} />}
      </TouchableOpacity>
    </View>
  )
}

/**
 * `box-none` lets touches beside the tag and title reach whatever lies beneath the strip.
 * `flexShrink` makes a long title give way, so that the chevron stays in view.
 */
const styles = StyleSheet.create({
  strip: {
    height: 35,
    // Space for the × button.
    marginRight: 48,
    marginLeft: 16,
    justifyContent: 'center',
    alignItems: 'flex-start',
    gap: 3,
    pointerEvents: 'box-none',
  },
  tabletStrip: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    gap: 8,
    marginLeft: 48,
    marginRight: 80,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, maxWidth: '100%', gap: 2 },
  title: { flexShrink: 1, fontSize: 13, lineHeight: 15, fontWeight: '700' },
  tabletTitle: { fontSize: 16, lineHeight: 20 },
})
