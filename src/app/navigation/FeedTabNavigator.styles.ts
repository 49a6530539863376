/*
 * Turns the tab bar part of the theme into the styles of the section tabs.
 */
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/**
 * The theme's label style is spread last, so its values override defaults such as font size 14.
 */
export const generateTopTabStyles = (theme: ApplicationTheme['feed']['tabBar']) =>
  StyleSheet.create({
    sceneContainerStyle: theme.sceneContainerStyle,
    labelTextStyle: {
      fontSize: 14,
      fontWeight: '500',
      lineHeight: 16,
      textAlign: 'center',
      margin: -1,
      ...theme.labelTextStyle,
    },
    tabStyle: { flexGrow: 0, width: 'auto', paddingHorizontal: 0, paddingVertical: 5 },
    tabBarContainerStyle: theme.tabBarContainerStyle,
  })
