import { uuid } from '../random'
import type { NewsStory } from './newsroom'

/** Image sizes of the content service by ratio: width of the source image, widths of the rendered images and crop. */
const sizes = {
  '16x9': { source: 1280, small: 160, medium: 648, large: 986, jumbo: 1320, crop: 'center' },
  '36x25': { source: 1036, small: 72, medium: 144, large: 360, jumbo: 544, crop: '122x0' },
  '1x1': { source: 720, small: 90, medium: 200, large: 800, jumbo: 800, crop: '280x0' },
} as const

export type Ratio = keyof typeof sizes
export type Size = 'small' | 'medium' | 'large' | 'jumbo'

/** The file name contains the scene, so that an image shows the same scene in every size. */
export const imageFile = (story: Pick<NewsStory, 'uuid' | 'scene'>, nth = 0) =>
  `${nth === 0 ? story.uuid : uuid(`${story.uuid}${nth}`)}-${story.scene}.jpg`

export function imagePath(file: string, ratio: Ratio, size: Size): string {
  const { source, crop, [size]: width } = sizes[ratio]
  return `/resources/images/${ratio}/${source}/${width}/${crop}/90/${file}`
}

export const storyUrl = (story: NewsStory) => `${story.sections[0]}/${story.slug}`

/**
 * Formats a timestamp with the UTC offset -08:00. During daylight saving time, the station's clocks show another time,
 * but the string still denotes the right instant.
 */
export const isoTime = (at: number) => new Date(at - 8 * 3_600_000).toISOString().replace('Z', '-08:00')

/** The content service sends headlines and summaries with HTML entities. */
const encoded = (text: string) =>
  text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/'/g, '&#39;').replace(/é/g, '&eacute;')

/** Teaser of a story in the content service's format. Search results contain plain text without HTML entities. */
export function toTeaser(story: NewsStory, { plainText = false } = {}) {
  const file = imageFile(story)
  const text = plainText ? (value: string) => value : encoded
  return {
    uuid: uuid(`teaser ${story.uuid}`),
    storyUuid: story.uuid,
    title: text(story.title),
    url: storyUrl(story),
    summary: text(story.summary),
    role: null,
    publishedDate: story.publishedDate,
    updatedDate: story.updatedDate,
    publishedDateISO8601: isoTime(story.publishedDate),
    updatedDateISO8601: isoTime(story.updatedDate),
    teaserListUuid: null,
    position: null,
    validTeaserLists: [],
    modifiedPosition: false,
    modifiedData: false,
    newTeaser: false,
    sponsored: story.sponsor !== undefined,
    large16x9Url: imagePath(file, '16x9', 'large'),
    medium16x9Url: imagePath(file, '16x9', 'medium'),
    small16x9Url: imagePath(file, '16x9', 'small'),
    large36x25Url: imagePath(file, '36x25', 'large'),
    medium36x25Url: imagePath(file, '36x25', 'medium'),
    small36x25Url: imagePath(file, '36x25', 'small'),
    large1x1Url: imagePath(file, '1x1', 'large'),
    medium1x1Url: imagePath(file, '1x1', 'medium'),
    small1x1Url: imagePath(file, '1x1', 'small'),
    jumbo36x25Url: imagePath(file, '36x25', 'jumbo'),
    jumbo16x9Url: imagePath(file, '16x9', 'jumbo'),
    heroImageUrl: imagePath(file, '16x9', 'large'),
    videoThumbUrl: null,
    videoUrl: story.videoSeconds ? `/video/${story.uuid}` : null,
    hasTeaserImage: true,
    hasHeroImage: true,
    hasGallery: story.galleryCount > 0,
    videoDuration: story.videoSeconds ?? null,
    imagesCount: story.galleryCount || null,
    teaserStatus: story.status ? [story.status] : null,
    hashTags: [],
    categories: story.topics.slice(0, 2),
    tags: null,
    sectionName: sectionNames[story.sections[0]!] ?? 'News',
  }
}

const sectionNames: Record<string, string> = {
  '/news/local': 'Local News',
  '/news/nation-world': 'Nation & World',
  '/sports': 'Sports',
  '/news/entertainment': 'Entertainment',
  '/weather': 'Weather',
  '/money': 'Money',
  '/news/health': 'Health',
}
