/*
 * Builds one complete story from constants, so it is the same at each start of the app. Its markup
 * has braces in place of angle brackets, mixed with HTML entities, and code that shows the story
 * has to convert both.
 */
import type { StoryDocument } from '@/data/story/Story'
import { imagePath } from './imagePath'

/**
 * `orderNumber` also ends the uuid, so it must be unique within the story: 1 gives "mock-image-1".
 * The four URLs point to the same file and differ only in ratio and size. The caption is plain
 * text in `title` but wrapped in a paragraph in `caption`.
 */
const image = (orderNumber: number, file: string, caption: string) => ({
  uuid: `mock-image-${orderNumber}`,
  title: caption,
  created: '2026-03-02T08:15:00.000-08:00',
  caption: `{p}${caption}{/p}`,
  large16x9Url: imagePath('16x9', 986, file),
  medium16x9Url: imagePath('16x9', 648, file),
  small1x1Url: imagePath('1x1', 90, file),
  originalUrl: imagePath('16x9', 1320, file),
  orderNumber,
})

/**
 * The same object serves as hero image, teaser image and first entry of `images`, so
 * "mock-image-0" occurs three times in the story and a change here shows in all three places.
 */
const hero = image(0, 'mock-ferry.jpg', 'The late boat leaves Port Alden.')

/** Replaces every story while the debug setting for stories is `SOURCE.MOCK`. */
export const mockStory: StoryDocument = {
  uuid: 'mock-story',
  pageTitle: 'Mock ferry adds a late sailing &amp; keeps its caf&eacute; open',
  status: 'published',
  dateLine: 'PORT ALDEN, Wash.',
  byLine: 'The Mock Desk',
  originalPublishedDateTime: '2026-03-02T08:30:00.000-08:00',
  publishedDateTime: '2026-03-02T10:05:00.000-08:00',
  richText: [
    '{p}The last boat of the day is no longer the last boat of the day.{/p}',
    '{p}From Monday, a ferry leaves at{&nbsp;}11:40 p.m., and its caf&eacute; pours until it lands.{/p}',
    '{h2}What it costs{/h2}',
    '{ul}{li}Walking on: $4{/li}{li}With a bicycle: $5{/li}{li}With a tuba: ask first{/li}{/ul}',
    '{p}{a href="https://www.example.com/traffic"}All sailings{/a} are on the station&#39;s site.{/p}',
  ].join(''),
  canonicalUrl: '/mock-story',
  primaryTarget: {
    site: { siteSlug: 'example', timezone: 'America/Los_Angeles' },
    sections: [{ navigationPath: '/news/local' }],
  },
  heroImage: { image: hero },
  teaserImage: { image: hero },
  images: [hero, image(1, 'mock-harbor.jpg', 'The harbor, a little before midnight.')],
  videos: [],
  tags: [{ uuid: 'mock-tag-ferries', name: 'ferries', dimension: 'topic', weight: 1 }],
  galleryAllowed: true,
  readAloud: '',
  isReadAloudChecked: false,
  biographyLinks: [],
  syndication: { targets: [] },
}
