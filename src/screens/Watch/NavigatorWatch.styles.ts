import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/**
 * Preferred height of the area below the player, which shows the section tabs and one and a half video cards. In a low
 * window, this area and the player shrink, the player about twice as much.
 */
const SECTIONS_HEIGHT = 220

export const generateWatchNavStyles = (theme: ApplicationTheme['watch']['tabNav'], coveredEnd: number) =>
  StyleSheet.create({
    screen: { flex: 1, ...theme.sceneContainerStyle },
    /** In a wide window, there is no space below the player, so the list is beside it. */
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
