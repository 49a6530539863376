import { StyleSheet, Text } from 'react-native'
import { AlertTypes } from '@/config'
import type { DrawerTheme } from './AlertItem'
import type { DrawerAlert } from './useDrawerAlerts'

type AlertTagProps = { alert: DrawerAlert; theme: DrawerTheme; fontSize?: number }

/** Limits the system's font scale, because larger text would not fit into the collapsed drawer. */
export const MAX_FONT_SCALE = 1.2

export const hasAlertTag = ({ alertType }: DrawerAlert) => alertType === AlertTypes.BREAKING_NEWS

/** Label of breaking news: the first word of the type's heading, such as "BREAKING". Other alerts have no label. */
export const AlertTag = ({ alert, theme, fontSize = 9 }: AlertTagProps) =>
  hasAlertTag(alert) && (
    <Text
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[styles.tag, { fontSize, color: theme.headerTextColor, backgroundColor: theme.headerBgColor }]}
    >
      {alert.reason?.split(' ')[0]}
    </Text>
  )

const styles = StyleSheet.create({
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 1,
    overflow: 'hidden',
    fontWeight: '900',
    letterSpacing: 0.5,
    textTransform: 'uppercase',
  },
})
