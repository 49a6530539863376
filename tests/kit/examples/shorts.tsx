/*
 * Shows the strip of shorts in a feed and below a story, and the switch for shorts on the news
 * feed screen. Both strips take their media address and title theme from the store through one
 * hook.
 */
import { View } from 'react-native'
import { FeedStoryShorts, ShortsToggle, StoryShortsScroller } from '@/components/shorts'
import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { selectFeedSectionTitleThemeConfig } from '@/data/theme'
import { SCREENS } from '@/navigation'
import type { Example } from '../Example'

/**
 * Calls hooks, so it may only run unconditionally during a render; spreading its result in JSX
 * meets that rule.
 */
function useStripProps() {
  const media2Url = useAppSelector(selectMedia2Url)
  const titleTheme = useAppSelector(selectFeedSectionTitleThemeConfig)
  return { index: 0, media2Url, titleTheme }
}

const FeedStrip = () => <FeedStoryShorts {...useStripProps()} />

const StoryStrip = () => (
  <StoryShortsScroller
    {...useStripProps()}
    storySection="/"
    feedSection="/sports"
    clickSection="story_detail"
  />
)

export const examples: Example[] = [
  { name: 'shorts strip', render: () => <FeedStrip /> },
  { name: 'shorts strip below a story', render: () => <StoryStrip /> },
  {
    name: 'shorts switch',
    render: () => (
      <View className="flex-row justify-end py-4">
        <ShortsToggle screen={SCREENS.NEWS_FEED} />
      </View>
    ),
  },
]
