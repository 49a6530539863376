import { memo } from 'react'
import { Pressable, Text, View } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import type { StoryBodyTheme } from './StoryBody.styles'
import { useCtaText } from './useCtaText'

type CommentsCTAProps = {
  theme: StoryBodyTheme['commentsCta']
  icon: string
  /** Whether the story still takes comments. */
  commentingActive: boolean
  openConversationView: () => void
}

/** Leads from the story to its comments. */
export const CommentsCTA = memo(function CommentsCTA(props: CommentsCTAProps) {
  const { theme, icon, commentingActive, openConversationView } = props
  const text = useCtaText(commentingActive)
  if (!text) return null

  const separator = <View style={{ height: 1, backgroundColor: theme.sectionSeparatorV2 }} />
  return (
    <View className="my-4 w-full">
      {separator}
      <Pressable
        accessibilityRole="button"
        testID="comments-cta-button"
        className="min-h-12 w-full flex-row items-center justify-center gap-2 active:opacity-50"
        onPress={openConversationView}
      >
        <CacheableSvgImage url={icon} style={{ width: 18, height: 18, color: theme.iconColor }} />
        <Text className="text-sm font-bold leading-[18px]" style={{ color: theme.textColor }}>
          {text}
        </Text>
      </Pressable>
      {separator}
    </View>
  )
})
