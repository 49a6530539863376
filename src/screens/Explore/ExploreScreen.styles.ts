/*
 * Builds the Explore menu's styles, with one background color for both the search bar and the
 * entries, dark blue unless the theme sets one.
 */
import { StyleSheet } from 'react-native'

export const generateExploreStyles = ({ backgroundColor = '#072665' }: { backgroundColor?: string }) =>
  StyleSheet.create({
    screen: { flex: 1 },
    search: { paddingVertical: 8, backgroundColor },
    menu: { flex: 1, backgroundColor },
    menuContent: { paddingHorizontal: 16, paddingBottom: 35 },
  })
