/*
 * Shows the number of comments inside a speech bubble, as a button that opens the conversation. It
 * does not decide whether it is shown: `StoryControls` leaves it out when there is nothing to
 * open.
 */
import { StyleSheet, Text } from 'react-native'
import { CacheableSvgImage } from '@/components/kit/fileCache'
import { StoryControl } from './StoryControl'

type CommentsBubbleProps = {
  isDarkMode: boolean
  /** URL of an SVG file with a speech bubble. The number of comments is shown in it. */
  commentsIcon: string
  numComments: string
  openConversationView(): void
}

export function CommentsBubble(props: CommentsBubbleProps) {
  const { isDarkMode, commentsIcon, numComments, openConversationView } = props
  // One colour for the bubble, the number and the caption, so they change together in dark mode.
  const color = isDarkMode ? '#FFFFFF' : '#333333'
  return (
    <StoryControl
      testID="comments-counter-button"
      icon={
        <>
          <CacheableSvgImage url={commentsIcon} style={{ ...styles.bubble, color }} />
          <Text allowFontScaling={false} style={[styles.count, { color }]}>
            {numComments}
          </Text>
        </>
      }
      caption="Comments"
      captionColor={color}
      onPress={openConversationView}
    />
  )
}

/**
 * The count is positioned absolutely, so it lies on top of the bubble instead of below it. Its
 * text does not scale with the system's font size, which keeps it within the fixed 24 by 24 icon.
 */
const styles = StyleSheet.create({
  bubble: { width: 24, height: 24 },
  count: { position: 'absolute', paddingTop: 3, top: 0, fontSize: 11, lineHeight: 12, fontWeight: '400' },
})
