/*
 * Checks the order, ad positions and contents of the pages that `buildGalleryMedia` returns. Small
 * factories fill in the story and the inputs, so a test only names what matters to it, and `shape`
 * turns the pages into a short string to compare.
 */
import type { Story, StoryImage, StoryVideo } from '@/data/story'
import { buildGalleryMedia, type GalleryInputs } from './buildGalleryMedia'
import { isAd, isVideo } from './GalleryMediaItem'

const image = (nth: number, more: Partial<StoryImage> = {}) =>
  ({
    uuid: `image-${nth}`,
    description: `Caption ${nth}`,
    large16x9Filename: `${nth}.jpg`,
    originalFilename: `${nth}.jpg`,
    orderNumber: nth,
    useNewRendering: true,
    ...more,
  }) as StoryImage
const images = (count: number) => Array.from({ length: count }, (_, nth) => image(nth))
/**
 * Its order number is higher than that of the images in these tests, yet it comes first, because
 * videos are placed before images and only sorted among themselves.
 */
const video = {
  uuid: 'clip',
  url: 'https://video.example/clip.mp4',
  thumbUrl: '',
  orderNumber: 9,
} as StoryVideo

const story = (more: Partial<Story>) =>
  ({
    title: 'Bridge',
    url: '/news/bridge',
    section: '/news',
    keywords: [],
    galleryAllowed: true,
    ...more,
  }) as Story

const build = (more: Partial<GalleryInputs>) =>
  buildGalleryMedia({
    story: story({ images: images(3) }),
    media2Url: 'https://images.example',
    windowWidth: 390,
    adOffset: 4,
    adInterval: 4,
    adUnit: '/unit',
    listSection: '',
    siteUrl: 'https://www.example.com',
    appVersion: '1.0.0',
    bundleId: 'news',
    strings: { advertisement: 'ADVERTISEMENT' },
    // Puts both arguments into the result, so that a test can tell whether the `Hero` placement
    // was passed.
    generateAdTag: (type, placement) => `${type}-${placement}`,
    ...more,
  })

/**
 * An ad appears as its position number, so the string also proves that ads are numbered from 1
 * without gaps.
 */
const shape = (pages: ReturnType<typeof build>) =>
  pages.map((page) => (isAd(page) ? page.targetingInfo.pos : isVideo(page) ? 'v' : 'i')).join('')

// An ad goes before an entry whose index plus the offset is a multiple of the interval, but not
// before the first entry. In the last row, indexes 1 and 3 match (1 + 1 and 3 + 1 are multiples of
// 2), and the third ad ends the gallery because it has 2 to 4 entries.
test.each([
  [0, 4, 4, ''],
  [1, 4, 4, 'i'],
  [3, 4, 4, 'iii1'],
  [5, 4, 4, 'iiii1i'],
  [9, 4, 4, 'iiii1iiii2i'],
  [4, 1, 2, 'i1ii2i3'],
])('%s images, ad offset %s, ad interval %s: pages "%s"', (count, adOffset, adInterval, expected) => {
  expect(shape(build({ story: story({ images: images(count) }), adOffset, adInterval }))).toBe(expected)
})

test('the first video gets the image and caption of the hero', () => {
  const [hero] = images(1)
  // The hero has the same uuid as the first image, so that image gets no page of its own. The
  // video and two images remain, which is short enough for an ad at the end.
  const pages = build({ story: story({ images: images(3), hero, videos: [video] }) })
  expect(shape(pages)).toBe('vii1')
  expect(pages[0]).toMatchObject({ caption: 'Caption 0', adTagUrl: 'VOD-Hero' })
  expect(pages[0]).toHaveProperty(
    'filename',
    expect.stringMatching(/^https:\/\/images\.example\/16x9\/.*0\.jpg$/),
  )
  expect(pages[1]).toMatchObject({ caption: 'Caption 1' })
})

test('a video without a hero image keeps its own thumbnail, even with an http URL', () => {
  const thumbUrl = 'http://video.example/still.jpg'
  const [page] = build({ story: story({ images: [], videos: [{ ...video, thumbUrl }] }) })
  expect(page).toHaveProperty('filename', thumbUrl)
})

test('a story without a gallery only has its first page', () => {
  expect(shape(build({ story: story({ images: images(5), galleryAllowed: false }) }))).toBe('i')
  const withVideo = story({ images: images(5), videos: [video], galleryAllowed: false })
  expect(shape(build({ story: withVideo }))).toBe('v')
})
