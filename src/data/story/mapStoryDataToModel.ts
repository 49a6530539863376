/*
 * Turns one raw story from the content service into the model that the screens use.
 * `storyDocument` checks the unknown input first, and the later steps read only its result. The
 * site, section, slug and followed link travel together as `origin` to the functions that work out
 * the story's URL and section. Images, videos and tags go through helpers that build new objects,
 * so the input is not changed.
 */
import { selectPropertyConfigId } from '@/config'
import { decodeHtmlEntities } from '@/lib/decodeHtmlEntities'
import { extractFilenameAndRenderingType } from '@/lib/imageService'
import { cleanRawRichText, stripCaptionTags } from '@/lib/richText'
import { isAbsoluteUrl } from '@/lib/urls'
import {
  storyDocument,
  type RemoteImage,
  type RemoteVideo,
  type Story,
  type StoryImage,
  type StoryTag,
  type StoryVideo,
  type SyndicationTarget,
} from './Story'
import { getSectionOfStory, getStoryUrl } from './storyUrl'

/** Throws when the document has no text. Other missing or invalid fields are left out or empty. */
export function mapStoryDataToModel(
  document: unknown,
  siteUrl: string,
  section = '',
  siteSlug = '',
  url = '',
): Story {
  const story = storyDocument(document)
  if (!story) throw new Error('The story has no text')
  const origin = { siteUrl, section, siteSlug, url }
  // Needed twice: as a mapped image, and for its ready-made 1:1 and 16:9 URLs, which the mapped
  // image doesn't carry.
  const hero = story.heroImage?.image
  const teaser = story.teaserImage?.image
  const tags = getStoryTags(story.tags)
  return {
    uuid: story.uuid,
    title: decodeHtmlEntities(story.pageTitle),
    status: story.status ?? '',
    dateLine: decodeHtmlEntities(story.dateLine),
    byLine: decodeHtmlEntities(story.byLine),
    timezone: story.primaryTarget?.site?.timezone,
    publishedDateTime: story.originalPublishedDateTime ?? '',
    updatedDateTime: story.publishedDateTime ?? '',
    images: story.images.map(mapStoryImagesToModel),
    videos: firstVideo(story.videos, siteUrl),
    audios: [],
    hero: hero && mapStoryImagesToModel(hero),
    teaser: teaser && mapStoryImagesToModel(teaser),
    html: cleanRawRichText(story.richText),
    url: getStoryUrl(story, origin),
    section: getSectionOfStory(story, origin),
    keywords: tags.map(({ name }) => name),
    galleryAllowed: story.galleryAllowed,
    readAloud: story.readAloud ?? '',
    isReadAloudChecked: story.isReadAloudChecked,
    tags,
    biographyDisplayNames: story.biographyLinks?.map(({ displayName }) => displayName) ?? [],
    syndicatedSections: getSyndicatedPaths(story.syndication?.targets ?? [], selectPropertyConfigId()),
    heroImageSmall: hero?.small1x1Url ?? '',
    heroImageLarge: hero?.medium16x9Url ?? '',
    iabTags: story.iabTags,
  }
}

export function mapStoryImagesToModel(image: RemoteImage): StoryImage {
  const { uuid, title, created, caption, orderNumber } = image
  // The rendering flag comes from the 16:9 URL alone, so it describes `large16x9Filename` and not
  // `originalFilename`.
  const { filename, useNewRendering } = extractFilenameAndRenderingType(image.large16x9Url)
  return {
    uuid,
    title,
    created,
    description: stripCaptionTags(caption),
    large16x9Filename: filename,
    originalFilename: extractFilenameAndRenderingType(image.originalUrl).filename,
    orderNumber,
    useNewRendering,
  }
}

function firstVideo(videos: RemoteVideo[], siteUrl: string): StoryVideo[] {
  // Sorts a copy, because `sort` would reorder the caller's array. With the order numbers 5 and 2,
  // the video with 2 wins, and equal numbers keep their incoming order.
  const [first] = [...videos].sort((one, other) => one.orderNumber - other.orderNumber)
  if (!first) return []
  const {
    uuid,
    title,
    created,
    alt,
    orderNumber,
    thumbUrl = '',
    url = '',
  } = handleNonUrlVideos(first, siteUrl)
  return [{ uuid, title, created, description: alt, thumbUrl, url, orderNumber }]
}

/** Makes the video's URLs absolute. Paths are relative to the station's site. */
export function handleNonUrlVideos(video: RemoteVideo, siteUrl: string): RemoteVideo {
  // An empty URL stays empty. With the site in front, a missing video would look like a link to
  // the home page.
  const full = (url = '') => (url === '' || isAbsoluteUrl(url) ? url : siteUrl + url)
  return { ...video, thumbUrl: full(video.thumbUrl), url: full(video.url) }
}

/**
 * Copies just these four fields, so extra fields of the service don't reach the model.
 */
export const getStoryTags = (tags: StoryTag[]): StoryTag[] =>
  tags.map(({ uuid, name, dimension, weight }) => ({ uuid, name, dimension, weight }))

/**
 * A target without sections adds nothing, but a section without a path adds an empty string.
 */
export const getSyndicatedPaths = (targets: SyndicationTarget[], stationId: string): string[] =>
  targets
    .filter(({ site }) => site?.callLetters === stationId)
    .flatMap(({ sections }) => sections?.map(({ navigationPath = '' }) => navigationPath) ?? [])
