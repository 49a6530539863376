/*
 * Shows a full-width button between two lines, with an icon and a text. The text from `useCtaText`
 * also decides whether anything is rendered, and a tap only calls the function from the props.
 */
import { memo } from 'react'
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import type { StoryBodyTheme } from './StoryBody.styles'
import { useCtaText } from './useCtaText'

type CommentsCTAProps = {
  storyUuid?: string
  theme: StoryBodyTheme['commentsCta']
  icon: string
  commentingActive: boolean
  /**
   * Should keep its identity between renders, because `memo` compares props shallowly and a new
   * function renders the button again.
   */
  openConversationView: () => void
}

/** Button in the story's text that opens the comments. Hidden when the conversation is closed and has no comments. */
export const CommentsCTA = memo(function CommentsCTA(props: CommentsCTAProps) {
  const { storyUuid, theme, icon, commentingActive, openConversationView } = props
  const text = useCtaText(commentingActive, storyUuid)
  // Must come after the hook, which has to run on every render.
  if (!text) return null
  return (
    <View style={[styles.box, { borderColor: theme.sectionSeparatorV2 }]}>
      <TouchableOpacity
        accessibilityRole="button"
        testID="comments-cta-button"
        activeOpacity={0.5}
        style={styles.button}
        onPress={openConversationView}
      >
        <CacheableSvgImage url={icon} style={{ width: 18, height: 18, color: theme.iconColor }} />
        <Text style={[styles.text, { color: theme.textColor }]}>{text}</Text>
      </TouchableOpacity>
    </View>
  )
})

/**
 * `minHeight` and `flexShrink` let a long or enlarged text wrap and the button grow with it.
 */
const styles = StyleSheet.create({
  box: { marginVertical: 16, borderTopWidth: 1, borderBottomWidth: 1 },
  button: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 18, fontWeight: 'bold' },
})
