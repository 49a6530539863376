/*
 * Builds the complete document of one story, from headline and byline to pictures, video and tags.
 * The story supplies the data, the teaser helpers format titles, times and image paths, and the
 * body module renders the text, which is then converted to tags in braces. A sponsor changes
 * several fields together: the byline names the sponsor, and the dateline, the audio version and
 * the reporter's link are left out.
 */
import { demo } from '../../stations/demo'
import { random, uuid } from '../random'
import { bodyHtml, toBraces } from './body'
import type { Newsroom, NewsStory } from './newsroom'
import { reporters } from './places'
import { isoTime, imageFile, imagePath, toTeaser } from './teaser'
import { playlistUrl } from './watch'

const { propertyConfig } = demo.config

/**
 * Describes one picture of a story. Number 0 is the main picture and has the bare story title,
 * while number 1 is titled with "(2)". Captions repeat after five pictures, so number 5 gets the
 * first caption again. The caption list is a constant declared further down, which works only
 * because nothing calls this function while the module is still loading.
 */
function image(story: NewsStory, nth: number) {
  // All four addresses below use this one file name, so they differ only in ratio and size. For
  // number 0 it is also the file that the story's teaser shows.
  const file = imageFile(story, nth)
  return {
    uuid: uuid(file),
    title: nth === 0 ? story.title : `${story.title} (${nth + 1})`,
    created: isoTime(story.publishedDate),
    caption: `{p}${story.fill(captions[nth % captions.length]!)}{/p}`,
    large16x9Url: imagePath(file, '16x9', 'large'),
    medium16x9Url: imagePath(file, '16x9', 'medium'),
    small1x1Url: imagePath(file, '1x1', 'small'),
    originalUrl: imagePath(file, '16x9', 'jumbo'),
    orderNumber: nth,
  }
}

const captions = [
  'Picture: KPAL 8',
  'People from {town} came to see for themselves. Picture: {person3}',
  'A view from {place}. Picture: KPAL 8',
  '"I had my camera in the car," said {person4}, who took this picture.',
  'Not far away, on {street}. Picture: KPAL 8',
]

/**
 * The seed contains the story's uuid, so the choice of reporter depends on the story and not on
 * when or how often it is asked for.
 */
export const reporterOf = (story: NewsStory) => random(`document ${story.uuid}`).pick(reporters)

/** Full story in the content service's format. */
export function toStoryDocument(story: NewsStory, newsroom: Newsroom) {
  // Built once and used as hero image, teaser image and first gallery image, so the three cannot
  // differ.
  const hero = image(story, 0)
  const reporter = reporterOf(story)
  // The image list holds the hero plus the gallery: a galleryCount of 3 gives four images with
  // order numbers 0 to 3. Tag weights fall by a tenth with each topic, 1 for the first and 0.9 for
  // the second, so the order of the topics carries meaning.
  return {
    uuid: story.uuid,
    pageTitle: toTeaser(story).title,
    status: 'published',
    dateLine: story.sponsor ? '' : 'PORT ALDEN, Wash.',
    byLine: story.sponsor ?? `${reporter}, KPAL 8`,
    originalPublishedDateTime: isoTime(story.publishedDate),
    publishedDateTime: isoTime(story.updatedDate),
    richText: toBraces(bodyHtml(story, newsroom)),
    canonicalUrl: `/${story.slug}`,
    canonicalUrlOverride: null,
    primaryTarget: {
      site: {
        siteSlug: demo.config.siteSlug,
        callLetters: propertyConfig.id,
        timezone: propertyConfig.location.timezone,
      },
      sections: story.sections.map((navigationPath) => ({ navigationPath })),
    },
    heroImage: { image: hero },
    teaserImage: { image: hero },
    images: [hero, ...Array.from({ length: story.galleryCount }, (_, nth) => image(story, nth + 1))],
    galleryAllowed: story.galleryCount > 0,
    videos: story.videoSeconds
      ? [
          {
            uuid: uuid(`video ${story.uuid}`),
            title: story.title,
            created: isoTime(story.publishedDate),
            alt: story.summary,
            thumbUrl: hero.large16x9Url,
            url: playlistUrl(`${story.scene}-${story.videoSeconds}`),
            orderNumber: 1,
          },
        ]
      : [],
    readAloud: story.sponsor ? '' : `${story.uuid}.mp3`,
    isReadAloudChecked: !story.sponsor,
    tags: story.topics.map((name, at) => ({
      uuid: uuid(name),
      name,
      dimension: 'topic',
      weight: 1 - at / 10,
    })),
    biographyLinks: story.sponsor ? [] : [{ displayName: reporter }],
    syndication: { targets: [] },
    iabTags: [],
  }
}
