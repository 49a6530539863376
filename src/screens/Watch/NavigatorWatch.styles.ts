import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/** The tabs, and a video and a half. Where there is less room, the picture gives way twice as much. */
const SECTIONS_HEIGHT = 220

export const generateWatchNavStyles = (theme: ApplicationTheme['watch']['tabNav'], coveredEnd: number) =>
  StyleSheet.create({
    screen: { flex: 1, ...theme.sceneContainerStyle },
    /** The list lies beside the player where there is no room below it. */
    wideScreen: { flexDirection: 'row' },
    sections: { flex: 1 },
    sectionsBelow: { flexShrink: 1, flexBasis: SECTIONS_HEIGHT + coveredEnd },
    scene: theme.sceneContainerStyle,
    tabStrip: theme.tabBarContainerStyle,
    tab: { flexGrow: 0, width: 'auto', paddingHorizontal: 0, paddingVertical: 5 },
    label: {
      fontSize: 14,
      fontWeight: '500',
      lineHeight: 16,
      margin: -1,
      ...theme.labelTextStyle,
    },
  })
