/*
 * Builds the styles of a feed screen from fixed defaults and a theme.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

export type FeedTheme = {
  feedScreenTheme?: ViewStyle
  headerText?: TextStyle
  topicTagTitleText?: TextStyle
}

/**
 * Theme values are spread last, so they override the defaults one by one: a `headerText` of `{
 * fontSize: 20 }` still keeps the line height of 30. A missing part of the theme changes nothing.
 */
export const generateFeedStyles = (theme: FeedTheme) =>
  StyleSheet.create({
    FeedScreen: { flex: 1, alignItems: 'center', ...theme.feedScreenTheme },
    // The minimum size prevents an empty container, in which the list can't measure its size.
    container: { width: '100%', height: '100%', minWidth: 2, minHeight: 2 },
    headerText: {
      fontSize: 24,
      lineHeight: 30,
      fontWeight: '500',
      letterSpacing: 0.15,
      marginLeft: 16,
      ...theme.headerText,
    },
    weatherWidgetContainer: { marginVertical: 12, marginHorizontal: 16 },
    topicTagTitleText: {
      fontSize: 24,
      fontWeight: 'bold',
      alignSelf: 'flex-start',
      marginLeft: 16,
      marginTop: 16,
      marginBottom: 10,
      ...theme.topicTagTitleText,
    },
  })
