/*
 * Builds the styles of the bottom tabs and of the header they share from the theme, a border color
 * and the bottom safe area inset.
 */
import { StyleSheet } from 'react-native'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'

/** Width and height of a tab's icon. */
export const SVG_DIM = 32
/**
 * Only a default for a tab item: a `height` in the theme's `tabStyle` replaces it, because the
 * theme is spread after it.
 */
export const FEED_SCREEN_TAB_BAR_HEIGHT = 50

/**
 * The position of each spread decides who wins. `container` and the labels override the theme,
 * while `tab` yields to it. An inset of 34 gives a bottom padding of 59.
 */
export const generateTabBarStyles = (
  theme: ApplicationTheme['bottomNavigation'],
  borderColor: string,
  bottomInset: number,
) =>
  StyleSheet.create({
    container: {
      ...theme.container,
      borderColor,
      bottom: 0,
      left: 0,
      height: 'auto',
      paddingBottom: bottomInset + 25,
      zIndex: 1,
    },
    icon: { width: 36, height: 36, minWidth: 36, minHeight: 36, maxWidth: 36, maxHeight: 36 },
    // Without `flexShrink: 0`, browsers shrink the label to make room for the icon.
    focusedLabel: { ...theme.selectedLabelStyle, marginTop: 2, flexShrink: 0 },
    unfocusedLabel: { ...theme.unselectedLabelStyle, marginTop: 2, flexShrink: 0 },
    watchLive: { marginLeft: 20 },
    tab: { height: FEED_SCREEN_TAB_BAR_HEIGHT, ...theme.tabStyle },
    logo: { color: theme.iconColor ?? '#FFF' },
    headerLeft: { color: theme.headerLeft.color ?? 'black' },
    headerStyle: {
      backgroundColor: theme.backgroundColor ?? '#FFF',
      borderBottomWidth: 0,
      shadowOpacity: 0,
      elevation: 0,
    },
  })
