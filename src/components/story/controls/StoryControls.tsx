/*
 * Lays out the buttons below a story's image and decides which of them appear. The story to save
 * and share comes from the store, while the number of comments is looked up by the `storyUuid`
 * prop, so both concern the same story only if the caller passes the active story's id. Flags and
 * the state of the conversation control the comments button, and the share button is rendered even
 * before a story is available.
 */
import { useMemo, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { testProps } from '@/components/kit/testProps'
import { share, ShareButton } from '@/components/share'
import { selectFfEnableBookmarking } from '@/config'
import { useCommentsCount } from '@/data/commenting'
import { useAppSelector } from '@/data/hooks'
import { selectActiveStory } from '@/data/story'
import { selectStoryScreenThemeConfig } from '@/data/theme'
import { SCREENS } from '@/navigation'
import { Locators } from '@/theme/Locators'
import { CommentsBubble } from './CommentsBubble'
import { SaveStoryButton } from './SaveStoryButton'

type StoryControlsProps = {
  style: StyleProp<ViewStyle>
  storyUuid?: string
  isDarkMode: boolean
  /** Undefined for a story without a narration. */
  listenButton?: ReactNode
  /**
   * If false, the comments button is hidden, whatever the number of comments.
   */
  ffEnableUserComment: boolean
  commentsIcon: string
  station: string
  /**
   * Whether readers can still add comments. A closed conversation keeps its button as long as it
   * has comments to read.
   */
  commentingActive: boolean
  openConversationView(): void
}

/**
 * The sizes match those of `StoryControl`, such as a caption of 12 with a margin of 6, so the
 * share button lines up with its neighbours.
 */
export const shareButtonStyles = (color: string) =>
  StyleSheet.create({
    container: { width: 70, minHeight: 42, alignItems: 'center' },
    icon: { fontSize: 24, lineHeight: 22, color },
    text: { marginTop: 6, fontSize: 12, lineHeight: 14, fontWeight: '500', color },
  })

/** Row of buttons below a story's image: listen, comments, save and share. */
export function StoryControls({
  style,
  storyUuid,
  isDarkMode,
  listenButton,
  ffEnableUserComment,
  commentsIcon,
  station,
  commentingActive,
  openConversationView,
}: StoryControlsProps) {
  const theme = useAppSelector(selectStoryScreenThemeConfig)
  const story = useAppSelector(selectActiveStory)
  // The count is text, so it is converted before the comparison with 0: "0" hides the button of a
  // closed conversation, "12" does not.
  const { numComments } = useCommentsCount(storyUuid)
  // The flag alone is not enough for the save button, which also needs a loaded story.
  const canSave = useAppSelector(selectFfEnableBookmarking)
  const { color } = theme.shareButtonIconStyle.storyScreen
  // Builds a new style sheet only when the theme's colour changes, not on each render.
  const shareStyles = useMemo(() => shareButtonStyles(color), [color])
  // If the conversation is closed and has no comments, hide the comments button.
  const hasComments = ffEnableUserComment && (commentingActive || Number(numComments) !== 0)

  // Does nothing while no story is loaded. The story's URL serves both as the shared link and as
  // the name of the screen that is reported with it.
  const shareStory = () => {
    if (!story) return
    const { url, title } = story
    void share({ url, message: title, station, screen_type: SCREENS.STORY, screen: url })
  }

  return (
    <View style={style}>
      {listenButton}
      {hasComments && (
        <CommentsBubble
          isDarkMode={isDarkMode}
          commentsIcon={commentsIcon}
          numComments={numComments}
          openConversationView={openConversationView}
        />
      )}
      {canSave && story && <SaveStoryButton theme={theme} activeStory={story} />}
      <ShareButton
        isStory
        iconStyle={shareStyles}
        // Test scripts look for this id, including the whitespace at its start.
        {...testProps(`\n        ${Locators.ShareButton} for ${story?.title ?? ''}`)}
        onPress={shareStory}
      />
    </View>
  )
}
