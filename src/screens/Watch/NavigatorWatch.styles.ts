import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/**
 * Minimum height of the area below the player, which shows the section tabs and the top of the first video card. If the
 * window is too low for both, the player shrinks.
 */
const MIN_SECTIONS_HEIGHT = 80

export const generateWatchNavStyles = (theme: ApplicationTheme['watch']['tabNav'], coveredEnd: number) =>
  StyleSheet.create({
    screen: { flex: 1, ...theme.sceneContainerStyle },
    /** In a wide window, there is no space below the player, so the list is beside it. */
    wideScreen: { flexDirection: 'row' },
    sections: { flex: 1 },
    sectionsBelow: { minHeight: MIN_SECTIONS_HEIGHT + coveredEnd },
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
