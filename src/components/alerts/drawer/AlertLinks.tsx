/*
 * Shows the secondary links of an alert as a row of buttons that wraps when it is full, or nothing
 * when there are none. A press hands the link and its analytics data to `onLinkPress`, and the
 * parent decides whether to open it.
 */
import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native'
import { AlertTypes } from '@/config'
import type { AlertLink } from '@/data/alerts'
import type { DrawerTheme, LinkPressHandler } from './AlertItem'
import type { DrawerAlert } from './useDrawerAlerts'

type AlertLinksProps = {
  alert: DrawerAlert
  theme: DrawerTheme
  onLinkPress: LinkPressHandler
  style: StyleProp<ViewStyle>
}

export function AlertLinks({ alert, theme, onLinkPress, style }: AlertLinksProps) {
  const { alertSecondaryLinks, alertType, colors } = alert
  if (!alertSecondaryLinks.length) return null

  // Only the label's color depends on the type of alert. The button's background comes from the
  // alert's own `colors`.
  const color =
    alertType === AlertTypes.SCHOOL_CLOSURE ? theme.schoolAlertTextColor : theme.expandedTitleColor
  const press = ({ text, url }: AlertLink) => {
    // Without a `url` there is nothing to open or to log, so the press ends here.
    if (!url) return
    onLinkPress(url, { content_name: 'URGENT ALERT SECONDARY', content_text: text, content_url: url })
  }

  return (
    <View style={[styles.row, style]}>
      {alertSecondaryLinks.map((link, at) => (
        <TouchableOpacity
          key={at}
          accessibilityRole="link"
          hitSlop={8}
          onPress={() => press(link)}
          style={[styles.button, { backgroundColor: colors.buttonColor }]}
        >
          <Text style={[styles.label, { color }]}>{link.text}</Text>
        </TouchableOpacity>
      ))}
    </View>
  )
}

/**
 * At the default font size, a button is 20 + 2 * 2 = 24 high. The `hitSlop` of 8 above and below
 * extends its touch area to 40.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: { borderRadius: 2, paddingHorizontal: 10, paddingVertical: 2 },
  label: { fontSize: 10, lineHeight: 20, fontWeight: '700', textTransform: 'uppercase' },
})
