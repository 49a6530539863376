/*
 * Assembles the top of a story from the hero section, the gallery media and the row of controls.
 * Most settings are read from the store here, while the state shared with the rest of the screen,
 * such as listening, fullscreen and commenting, comes in through props. Presses go back to the
 * parent through `onListen` and `openConversationView`.
 */
import { StoryControls } from '@/components/story/controls'
import { HeroSection } from '@/components/story/hero'
import { ListenButton } from '@/components/story/readAloud'
import {
  selectCommentsIconUrl,
  selectffEnableUserComment,
  selectFfShowStoryRelatedTags,
  selectListenIconUrl,
  selectPropertyConfigId,
  selectPropertyConfigLocationTimezone,
  selectStoryReadAloudEnabled,
} from '@/config'
import type { AdTagGenerator } from '@/data/ads'
import { useAppSelector } from '@/data/hooks'
import type { Story } from '@/data/story'
import { getStoryStrings } from '@/data/strings'
import { selectStoryScreenThemeConfig, useDarkmode } from '@/data/theme'
import type { generateStoryScreenStyles } from './StoryScreen.styles'
import { useGalleryMedia } from './useGalleryMedia'

type StoryHeadProps = {
  /**
   * Undefined until a story is available, so the code below reads it with `?.`.
   */
  story: Story | undefined
  loading: boolean
  adUnit: string
  /** Section from whose list the reader opened the story. Can differ from the story's own section. */
  listSection: string
  /**
   * Passed on to `useGalleryMedia` together with the ad unit and the list section. The hero
   * section does not receive these directly.
   */
  generateAdTag: AdTagGenerator
  commentingActive: boolean
  openConversationView(): void
  isFullscreen: boolean
  /**
   * True while the narration drawer is open. The parent owns this state, and the listen button
   * only reflects it.
   */
  isListening: boolean
  onListen(): void
  styles: ReturnType<typeof generateStoryScreenStyles>
}

/** Top of a story: the headline, the images, and buttons such as "Listen" and "Share". */
export function StoryHead({
  story,
  loading,
  adUnit,
  listSection,
  generateAdTag,
  commentingActive,
  openConversationView,
  isFullscreen,
  isListening,
  onListen,
  styles,
}: StoryHeadProps) {
  // The button needs both the setting and a recording: with the setting on and no `readAloud`
  // value, the result is false. The selector hook stands first so that it runs on each render.
  // Behind the `&&`, it could be skipped, which would break React's order of hooks.
  const canListen = useAppSelector(selectStoryReadAloudEnabled) && Boolean(story?.readAloud)
  const listenIcon = useAppSelector(selectListenIconUrl)
  const { media, image } = useGalleryMedia(story, { adUnit, listSection, generateAdTag })
  // Several props call hooks directly, so this return must not move behind a condition. In
  // fullscreen, `style` becomes false, which React Native ignores, and the hero loses its top
  // margin.
  return (
    <HeroSection
      story={story}
      loading={loading}
      media={media}
      image={image}
      strings={useAppSelector(getStoryStrings).hero}
      theme={useAppSelector(selectStoryScreenThemeConfig).hero}
      style={!isFullscreen && styles.hero}
      stationTimezone={selectPropertyConfigLocationTimezone()}
      showTags={useAppSelector(selectFfShowStoryRelatedTags)}
      controls={
        <StoryControls
          style={styles.controls}
          storyUuid={story?.uuid}
          isDarkMode={useDarkmode()}
          listenButton={
            canListen && <ListenButton listenIcon={listenIcon} isDrawerOpen={isListening} onOpen={onListen} />
          }
          ffEnableUserComment={useAppSelector(selectffEnableUserComment)}
          commentsIcon={useAppSelector(selectCommentsIconUrl)}
          station={selectPropertyConfigId() ?? ''}
          commentingActive={commentingActive}
          openConversationView={openConversationView}
        />
      }
    />
  )
}
