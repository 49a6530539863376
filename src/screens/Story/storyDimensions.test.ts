/*
 * Checks the fallbacks of the story's analytics parameters and the filter for AI authors.
 */
import type { Story } from '@/data/story'
import { formatStoryScreenDimensions } from './storyDimensions'

/**
 * 'AIR' must be left out, because no word boundary follows its "AI".
 */
const story = {
  title: '',
  uuid: 'one',
  biographyDisplayNames: ['AI Desk', 'Mailroom', 'Desk (AI)', 'AIR'],
} as unknown as Story

test('reports a story without a title and a URL, and lists its AI authors', () => {
  // Position 0 must give 'page_0', not the empty text of an undefined position.
  expect(formatStoryScreenDimensions({ storyPosition: 0 }, story, false)).toMatchObject({
    screen_name: 'story',
    content_position: 'page_0',
    screen_class: '/story',
    content_ai_creators: 'AI Desk,Desk (AI)',
  })
})
