/*
 * Turns the found stories into the teasers of a search response. A story's index in `foundStories`
 * decides everything that the story itself doesn't contain: its age, its status, its uuid and
 * whether it has its own image. Reordering that list therefore moves these traits to other
 * stories. The teasers are built once, when the module is first loaded, and the same response then
 * serves repeated searches.
 */
import { demo } from '@stations/demo'
import { imagePath } from '../../imagePath'
import { mockUuid } from '../../mockUuid'
import { envelope } from './envelope'
import { foundStories, type FoundStory } from './foundStories'
import { isoTime } from './isoTime'

const MINUTE = 60_000
/**
 * Read only once, so that all teasers count back from the same moment and their distances stay
 * exact.
 */
const now = Date.now()

const NEW_STORIES = 5
const UPDATED_STORY = 7
/**
 * Like `UPDATED_STORY`, an index that starts at 0. Index 3 is the Seals' overtime win, which the
 * "-hockey.jpg" in the image's file name fits. A story inserted before it would shift the image to
 * another one.
 */
const STORY_WITH_IMAGE = 3

function storyImages(file: string) {
  // Kept in a variable because the hero image is the same file at the same width.
  const large16x9Url = imagePath('16x9', 986, file)
  return {
    large16x9Url,
    medium16x9Url: imagePath('16x9', 648, file),
    small16x9Url: imagePath('16x9', 160, file),
    large36x25Url: imagePath('36x25', 360, file),
    medium36x25Url: imagePath('36x25', 144, file),
    small36x25Url: imagePath('36x25', 72, file),
    large1x1Url: imagePath('1x1', 800, file),
    medium1x1Url: imagePath('1x1', 200, file),
    small1x1Url: imagePath('1x1', 90, file),
    jumbo36x25Url: imagePath('36x25', 544, file),
    jumbo16x9Url: imagePath('16x9', 1320, file),
    heroImageUrl: large16x9Url,
  }
}

const stationImage = (size: string) =>
  `/resources/defaults/${demo.config.propertyConfig.siteSlug}/${size}.jpg`

/**
 * Has the same keys as the result of `storyImages`, so that a teaser has the same fields with
 * either. The sizes without a station image are null instead of missing.
 */
const stationImages = {
  large16x9Url: stationImage('large16x9'),
  medium16x9Url: stationImage('medium16x9'),
  small16x9Url: stationImage('small16x9'),
  large36x25Url: stationImage('large36x25'),
  medium36x25Url: stationImage('medium36x25'),
  small36x25Url: stationImage('small36x25'),
  large1x1Url: stationImage('large1x1'),
  medium1x1Url: stationImage('medium1x1'),
  small1x1Url: stationImage('small1x1'),
  jumbo36x25Url: null,
  jumbo16x9Url: null,
  heroImageUrl: null,
}

function statusOf(nth: number) {
  // Indexes 0 to 4 are new, 7 is updated, and the rest, such as 5 and 6, have null rather than an
  // empty list.
  if (nth < NEW_STORIES) return ['new']
  return nth === UPDATED_STORY ? ['updated'] : null
}

function toTeaser({ title, summary, url, storyUuid }: FoundStory, nth: number) {
  // The first story is 6 minutes old, and each further one is 17 minutes older. Index 7 was
  // published 7 * 17 + 6 = 125 minutes ago and updated 40 minutes later, so 85 minutes ago. If the
  // updated story moved to index 0 or 1, its update would lie in the future.
  const publishedDate = now - (nth * 17 + 6) * MINUTE
  const updatedDate = nth === UPDATED_STORY ? publishedDate + 40 * MINUTE : publishedDate
  // `|| null` turns false into null, so the two image flags below are true or null, never false.
  const hasImage = nth === STORY_WITH_IMAGE || null
  return {
    uuid: mockUuid('7ea5e000', nth + 1),
    storyUuid,
    title,
    url,
    summary,
    role: nth === UPDATED_STORY ? '' : null,
    publishedDate,
    updatedDate,
    publishedDateISO8601: isoTime(publishedDate, 8),
    updatedDateISO8601: isoTime(updatedDate, 8),
    teaserListUuid: null,
    position: null,
    validTeaserLists: [],
    modifiedPosition: false,
    modifiedData: false,
    newTeaser: false,
    sponsored: false,
    ...(hasImage ? storyImages(`${storyUuid}-hockey.jpg`) : stationImages),
    videoThumbUrl: null,
    videoUrl: null,
    hasTeaserImage: hasImage,
    hasHeroImage: hasImage,
    hasGallery: false,
    videoDuration: null,
    imagesCount: null,
    teaserStatus: statusOf(nth),
    hashTags: [],
    // The sections in the story's path.
    categories: url.split('/').slice(1, -1),
    tags: null,
    sectionName: null,
  }
}

/** Response for every search term except "noResults" and "error". */
export const MOCK_SEARCH_RESPONSE = envelope(foundStories.map(toTeaser), 10_691)
