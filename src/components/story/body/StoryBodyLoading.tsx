/*
 * Placeholder for a story's text: three paragraphs of shimmering lines.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Shimmer } from '@/components/cards/Shimmer'
import type { StoryBodyTheme } from './StoryBody.styles'

type StoryBodyLoadingProps = ViewProps & { theme: StoryBodyTheme['loaders'] }

const LINES = ['100%', '96%', '100%', '64%'] as const

/**
 * `style` is taken out of the other props so that it extends `styles.body` and wins over it,
 * instead of replacing it.
 */
export const StoryBodyLoading = ({ theme, style, ...viewProps }: StoryBodyLoadingProps) => (
  <View {...viewProps} style={[styles.body, style]}>
    {[1, 2, 3].map((paragraph) => (
      <View key={paragraph} style={styles.paragraph}>
        {LINES.map((width, line) => (
          <Shimmer key={line} theme={theme} style={{ width, height: 14, borderRadius: 4 }} />
        ))}
      </View>
    ))}
  </View>
)

/**
 * A paragraph is 120 high: four lines of 14, three gaps of 12 and twice 14 padding.
 */
const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: 16, paddingVertical: 8 },
  paragraph: { gap: 12, paddingVertical: 14 },
})
