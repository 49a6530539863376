/*
 * Shows a section's title in capitals, announced as a header.
 */
import { memo } from 'react'
import { StyleSheet, Text, type TextStyle } from 'react-native'

type SectionTitleProps = { sectionTitle: string; theme?: { text?: TextStyle } }

/**
 * `memo` skips rendering while the title and the theme object are unchanged. The theme's text
 * style comes last, so it overrides the padding.
 */
export const SectionTitle = memo(function SectionTitle({ sectionTitle, theme }: SectionTitleProps) {
  return (
    <Text accessibilityRole="header" style={[styles.title, theme?.text]}>
      {sectionTitle.toUpperCase()}
    </Text>
  )
})

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 12 },
})
