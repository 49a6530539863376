import type { Story } from '@/data/story'
import type { StoryParams } from '@/navigation'
import { normalizeScreenClassPath, Screens4 } from '@/services/analytics'

/** Matches the names of AI authors, such as "AI Desk". */
const AI = /\bAI\b/

/** Analytics parameters for the screen view of a story. */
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
