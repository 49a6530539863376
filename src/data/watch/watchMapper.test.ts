/*
 * Feeds small raw responses through the mapper and checks the resulting feed model, covering
 * filtering, URL choice, ids, default values, status and image URLs. One helper builds a playable
 * item, another calls the mapper with fixed image settings, so each test states only what differs.
 * No shared state or order of calls links the tests.
 */
import { mapWatchResponseToModel } from './watchMapper'
import type { WatchResponse, WatchResponseItem } from './types'

const clip = (uuid: string, more: Partial<WatchResponseItem> = {}): WatchResponseItem => ({
  uuid,
  videoType: 2,
  videoUrl: `https://videos.test/${uuid}.mp4`,
  ...more,
})
const map = (response: WatchResponse, sectionName = 'Local', types = [2, 3]) =>
  mapWatchResponseToModel(response, types, sectionName, `${sectionName} news`, 'https://images.test', 390)

test('keeps only playable videos of the types that the section shows', () => {
  // The item with only a `playbackUrl` is dropped: the filter requires `videoUrl` or
  // `daiVideoUrl`, even though `playbackUrl` is preferred once an item has passed.
  const items = [
    clip('a'),
    clip('other type', { videoType: 1 }),
    clip('no type', { videoType: null }),
    clip('only playback', { videoUrl: null, playbackUrl: 'https://videos.test/b.m3u8' }),
    clip('only ad-inserted', { videoUrl: null, daiVideoUrl: 'https://videos.test/c.m3u8' }),
    clip('type 3', { videoType: 3 }),
  ]
  const uuids = (response: WatchResponse, section?: string) => {
    const { featured, teasers } = map(response, section)
    return [featured.map(({ uuid }) => uuid), teasers.map(({ uuid }) => uuid)]
  }
  const all = ['a', 'only ad-inserted', 'type 3']
  expect(uuids({ featured: items, teasers: items })).toEqual([all, all])
  // Weather narrows only the featured list to type 2, so the type 3 item disappears there but
  // stays among the teasers.
  expect(uuids({ featured: items, teasers: items }, 'Weather')).toEqual([['a', 'only ad-inserted'], all])
  expect(uuids({})).toEqual([[], []])
})

// Each row removes the URL that won the row before. The last needs an explicit null because `clip`
// fills in a `videoUrl` by default.
test.each([
  [{ playbackUrl: 'p', videoUrl: 'v', daiVideoUrl: 'd' }, 'p'],
  [{ videoUrl: 'v', daiVideoUrl: 'd' }, 'v'],
  [{ videoUrl: null, daiVideoUrl: 'd' }, 'd'],
])('with the URLs %j it plays "%s"', (addresses, videoUrl) => {
  expect(map({ teasers: [clip('a', addresses)] }).teasers[0]!.videoUrl).toBe(videoUrl)
})

test('gives videos without an id different ids', () => {
  // With an empty `uuid` the mapper falls back to the video URL, so the two clips need different
  // URLs to get different ids.
  const [one, other] = ['1', '2'].map((n) => clip('', { videoUrl: `https://videos.test/${n}.mp4` }))
  const { teasers } = map({ teasers: [one!, other!] })
  expect(new Set(teasers.map(({ uuid }) => uuid)).size).toBe(2)
})

test('fills in missing fields of a video', () => {
  expect(map({ teasers: [clip('a', { playbackUrl: 'https://videos.test/a.m3u8' })] }).teasers).toEqual([
    {
      uuid: 'a',
      assetId: '',
      title: '',
      videoUrl: 'https://videos.test/a.m3u8',
      thumbUrl: '',
      teaserImage: '',
      storyUrl: '',
      analytics: { label: '' },
      timeSincePublish: '',
      publishedDate: null,
      duration: '',
      status: null,
      sectionName: 'Local',
      sectionDisplayName: 'Local news',
      callLetters: null,
    },
  ])
})

// Without a creation date there is no status, even if an update date exists. Equal dates still
// count as new, because only a later update changes the status.
test.each([
  [{ updatedDate: 5 }, null],
  [{ createdDate: 5 }, 'NEW'],
  [{ createdDate: 5, updatedDate: 5 }, 'NEW'],
  [{ createdDate: 5, updatedDate: 6 }, 'UPDATED'],
])('with %j the status is %p', (dates, status) => {
  expect(map({ teasers: [clip('a', dates)] }).teasers[0]!.status).toBe(status)
})

// In order: an absolute URL is kept, an image service path is rebuilt as 16:9 at width 390, a path
// from which no filename can be extracted is kept, and a path without a leading slash gives an
// empty string.
test.each([
  ['https://pictures.test/a.jpg', 'https://pictures.test/a.jpg'],
  [
    '/resources/images/1x1/800/112/center/90/7-fire.jpg',
    /^https:\/\/images\.test\/16x9\/.*390.*\/7-fire\.jpg$/,
  ],
  ['/resources/defaults/kpal/large16x9.jpg', '/resources/defaults/kpal/large16x9.jpg'],
  ['fire.jpg', ''],
])('the image %s gets the URL %s', (path, url) => {
  const { thumbUrl } = map({ teasers: [clip('a', { thumbUrl: path })] }).teasers[0]!
  expect(thumbUrl).toEqual(typeof url === 'string' ? url : expect.stringMatching(url))
})
