import type { Story } from '@/data/story'
import type { StoryParams } from '@/navigation'
import { normalizeScreenClassPath, Screens4 } from '@/services/analytics'

/** "AI" as a word of its own. */
const AI = /\bAI\b/

/** What the screen view of a story tells about it. */
export const formatStoryScreenDimensions = (
  { url, storyPosition }: Pick<StoryParams, 'url' | 'storyPosition'>,
  story: Story,
  isShortsReader: boolean,
) => ({
  screen_name: story.title || Screens4.story,
  content_creator: story.byLine,
  content_date: String(story.publishedDateTime),
  content_name: story.title,
  content_id: story.uuid,
  content_position: storyPosition === undefined ? '' : `page_${storyPosition}`,
  content_type: 'story',
  content_format: isShortsReader ? 'shorts' : 'classic',
  content_features: story.readAloud ? 'read aloud' : '',
  screen_class: normalizeScreenClassPath(url) ?? '/story',
  content_ai_creators: story.biographyDisplayNames.filter((name) => AI.test(name)).join(','),
})
