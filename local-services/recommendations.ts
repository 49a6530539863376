/*
 * Fills a row of recommended pages with either fixed advertisements or the station's own stories.
 * The `mode` of the query selects the kind. For stories, a hash of the `page` address selects the
 * place in the list where the row starts, so a page keeps its row as long as the stories stay the
 * same.
 */
import { demo } from '../stations/demo'
import { hosts } from '../stations/hosts'
import type { Newsroom } from './content/newsroom'
import { imageFile, imagePath, storyUrl } from './content/teaser'
import { hash } from './random'

const ROW = 4

const sponsored = [
  ['Neighbors on Lantern Street book this table first', 'The Lantern Room', 'food', 'lantern-room'],
  ['The kayak that fits into a hall closet', 'Fjord & Paddle', 'harbor', 'paddle'],
  ['What a new roof costs this winter, street by street', 'Cedar Roofing', 'houses', 'roofing'],
  ['Nine walks that end at a bakery', 'Saltgrass Travel', 'mountains', 'travel'],
] as const

/** Returns one row of four recommended web pages: stories of the station, or pages of invented advertisers. */
export function recommendationsOf(query: URLSearchParams, newsroom: Newsroom) {
  const page = query.get('page') ?? ''
  // A query without `mode` gets the advertisements, too.
  if (!query.get('mode')?.startsWith('organic'))
    return sponsored.map(([title, source, scene, slug]) => ({
      title,
      source: `${source} | Sponsored`,
      pictureUrl: `${hosts.assets}${imagePath(`${slug}-${scene}.jpg`, '16x9', 'medium')}`,
      url: `${hosts.corporateSite}/partners/${slug}`,
      isOrganic: false,
    }))
  // Leaves out the story that the reader has open.
  const others = newsroom.all().filter((story) => !page.endsWith(story.slug))
  // With 60 stories, `start` is from 0 to 55, so a full row fits. With five or fewer, the divisor
  // is 1 and the row starts at 0.
  const start = hash(page) % Math.max(others.length - ROW, 1)
  return others.slice(start, start + ROW).map((story) => ({
    title: story.title,
    source: demo.config.displayName,
    pictureUrl: `${hosts.assets}${imagePath(imageFile(story), '16x9', 'medium')}`,
    url: `${demo.config.baseSiteUrl}${storyUrl(story)}`,
    isOrganic: true,
  }))
}
