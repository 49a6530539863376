/*
 * Builds the story list's container style. The background falls back to dark blue, but the top
 * border color has no fallback.
 */
import { StyleSheet } from 'react-native'

type ExploreFeedListTheme = { backgroundColor?: string; borderTopColor?: string }

export const generateExploreFeedListStyles = ({
  backgroundColor = '#072665',
  borderTopColor,
}: ExploreFeedListTheme) =>
  StyleSheet.create({
    screen: { flex: 1, paddingTop: 16, borderTopWidth: 1, backgroundColor, borderTopColor },
  })
