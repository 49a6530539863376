import { selectPropertyConfigId } from '@/config'
import { decodeHtmlEntities } from '@/lib/decodeHtmlEntities'
import { extractFilenameAndRenderingType } from '@/lib/imageService'
import { cleanRawRichText, stripCaptionTags } from '@/lib/richText'
import { recordsOf } from '@/lib/recordsOf'
import { textOf } from '@/lib/text'
import type {
  RemoteImage,
  RemoteVideo,
  Story,
  StoryDocument,
  StoryImage,
  StoryTag,
  StoryVideo,
  SyndicationTarget,
} from './Story'
import { getSectionOfStory, getStoryUrl } from './storyAddress'

/** Fails when the document lacks what every story has. Of everything else, what is unusable is left out. */
export function mapStoryDataToModel(
  story: StoryDocument,
  siteUrl: string,
  section = '',
  siteSlug = '',
  url = '',
): Story {
  const origin = { siteUrl, section, siteSlug, url }
  const hero = story.heroImage?.image
  const teaser = story.teaserImage?.image
  const tags = getStoryTags(story.tags)
  if (![story.images, story.videos, story.tags].every(Array.isArray))
    throw new Error(`The story ${story.uuid} is incomplete`)
  return {
    uuid: story.uuid,
    title: decodeHtmlEntities(story.pageTitle),
    status: textOf(story.status),
    dateLine: decodeHtmlEntities(story.dateLine),
    byLine: decodeHtmlEntities(story.byLine),
    timezone: story.primaryTarget.site.timezone,
    publishedDateTime: story.originalPublishedDateTime ?? '',
    updatedDateTime: story.publishedDateTime ?? '',
    images: recordsOf(story.images).map(mapStoryImagesToModel),
    videos: firstVideo(story.videos, siteUrl),
    audios: [],
    hero: hero && mapStoryImagesToModel(hero),
    teaser: teaser && mapStoryImagesToModel(teaser),
    html: cleanRawRichText(story.richText),
    url: getStoryUrl(story, origin),
    section: getSectionOfStory(story, origin),
    keywords: tags.map(({ name }) => name),
    galleryAllowed: story.galleryAllowed,
    readAloud: textOf(story.readAloud),
    isReadAloudChecked: story.isReadAloudChecked,
    tags,
    biographyDisplayNames: recordsOf(story.biographyLinks).map(({ displayName }) => textOf(displayName)),
    syndicatedSections: getSyndicatedPaths(recordsOf(story.syndication?.targets), selectPropertyConfigId()),
    heroImageSmall: textOf(hero?.small1x1Url),
    heroImageLarge: textOf(hero?.medium16x9Url),
    iabTags: story.iabTags,
  }
}

export function mapStoryImagesToModel(image: RemoteImage): StoryImage {
  const { uuid, title, created, caption, orderNumber } = image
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
  const [first] = recordsOf(videos).sort((one, other) => one.orderNumber - other.orderNumber)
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

/** The video with full addresses: a path lies on the station's site. */
export function handleNonUrlVideos(video: RemoteVideo, siteUrl: string): RemoteVideo {
  const full = (served?: string) => {
    const address = textOf(served)
    return address === '' || address.startsWith('http') ? address : siteUrl + address
  }
  return { ...video, thumbUrl: full(video.thumbUrl), url: full(video.url) }
}

/** A topic without a name can neither be shown nor opened. */
export const getStoryTags = (tags: StoryTag[]): StoryTag[] =>
  recordsOf(tags)
    .filter(({ name }) => textOf(name))
    .map(({ uuid, name, dimension, weight }) => ({ uuid, name, dimension, weight }))

export const getSyndicatedPaths = (targets: SyndicationTarget[], stationId: string): string[] =>
  targets
    .filter(({ site }) => site?.callLetters === stationId)
    .flatMap(({ sections }) => recordsOf(sections).map(({ navigationPath }) => textOf(navigationPath)))
