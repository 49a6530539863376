/*
 * Checks how a raw story becomes the model, and how the service requests one. Most cases spread
 * `mockStory`, change a few fields and compare only the results of those fields. The URL cases
 * also vary how the reader reached the story. The last test replaces `fetch`, so it runs the
 * request and the mapping together without a network.
 */
import { selectPropertyConfigId } from '@/config'
import { mockStory } from '@/mocks/story'
import { SOURCE } from '../debug'
import { cleanRawRichText, mapStoryDataToModel, service } from '.'
import type { StoryDocument } from './Story'

const SITE = 'https://site.test'
/**
 * Builds the target of a story whose own site has the slug "own". Without an argument there are no
 * sections at all, which differs from a section with an empty path.
 */
const at = (navigationPath?: string): StoryDocument['primaryTarget'] => ({
  site: { siteSlug: 'own' },
  sections: navigationPath === undefined ? undefined : [{ navigationPath }],
})

// Each row gives the changed fields, the arguments for section, slug and link, and the expected
// path and section. A link counts only if its slug differs from "own". With "other" and
// "/news/far/tale-1", the link's path becomes the URL, and the part before its last slash,
// "/news/far", becomes the section.
it.each<[string, Partial<StoryDocument>, string[], string, string]>([
  ["on the station's site", {}, [], '/news/local/tale', '/news/local'],
  [
    "on the station's site, opened from a link",
    {},
    ['/x', 'own', '/news/other'],
    '/news/local/tale',
    '/news/local',
  ],
  ['with an overridden URL', { canonicalUrlOverride: '/fable' }, [], '/news/local/fable', '/news/local'],
  [
    'in a section with an absolute URL',
    { primaryTarget: at('https://a.test/money') },
    [],
    '/money/tale',
    '/money',
  ],
  ['without a section', { primaryTarget: at() }, ['/known'], '/tale', '/known'],
  ['on another site', {}, ['/x', 'other', '/news/far/tale-1'], '/news/far/tale-1', '/news/far'],
  [
    'on another site, opened from an absolute URL',
    {},
    ['/x', 'other', 'https://b.test/far/t'],
    '/far/t',
    '/far',
  ],
])('finds the URL and the section of a story %s', (_, change, origin, path, section) => {
  // The change is spread last so that a row can replace the default target or add an override.
  const document = { ...mockStory, canonicalUrl: '/tale', primaryTarget: at('/news/local'), ...change }
  const story = mapStoryDataToModel(document, SITE, ...origin)
  expect([story.url, story.section]).toEqual([SITE + path, section])
})

it('accepts a story without its optional fields', () => {
  const document = {
    ...mockStory,
    pageTitle: null,
    status: undefined,
    byLine: null,
    publishedDateTime: null,
    galleryAllowed: undefined,
  }
  expect(mapStoryDataToModel(document, SITE)).toMatchObject({
    title: '',
    status: '',
    byLine: '',
    updatedDateTime: '',
    galleryAllowed: true,
  })
})

// `toMatchObject` compares array lengths, so the single expected image also proves that the null
// entry was dropped.
it('drops invalid fields of a story', () => {
  const [picture] = mockStory.images
  const document = {
    ...mockStory,
    status: 5,
    byLine: 'A. O&#39;Neil',
    images: [null, { ...picture, caption: '{p}Fish &amp; chips{/p}' }],
    videos: [null, { uuid: 'v', url: {}, orderNumber: 1 }],
    tags: [null, { uuid: 'a', name: null }, { uuid: 'b', name: 'Roads' }],
    biographyLinks: [null],
    syndication: { targets: [null, {}] },
    primaryTarget: { site: {}, sections: [{ navigationPath: {} }] },
  } as unknown as StoryDocument
  expect(mapStoryDataToModel(document, SITE)).toMatchObject({
    status: '',
    byLine: "A. O'Neil",
    images: [{ description: 'Fish & chips' }],
    videos: [{ url: '' }],
    keywords: ['Roads'],
    section: '',
  })
})

// The second address has no scheme but names a host, so it must count as absolute and not get the
// site in front.
it.each(['http://a.test/seal.jpg', '//a.test/seal.jpg'])(
  'keeps only the first video, with absolute URLs: %s',
  (thumbUrl) => {
    const video = { uuid: 'v', title: '', created: '', alt: 'A seal', thumbUrl }
    // The video with the lower order number comes second, so taking the first array element would
    // fail.
    const videos = [
      { ...video, url: '/late.mp4', orderNumber: 5 },
      { ...video, url: '/first.mp4', orderNumber: 2 },
    ]
    const story = mapStoryDataToModel({ ...mockStory, videos }, SITE)
    expect(story.videos).toEqual([
      expect.objectContaining({ url: `${SITE}/first.mp4`, thumbUrl, description: 'A seal' }),
    ])
  },
)

it('lists the sections in which this station shows the story', () => {
  const sections = [{ navigationPath: '/news' }, { navigationPath: '/sports' }]
  const targets = [
    { site: { callLetters: 'OTHER' }, sections: [{ navigationPath: '/far' }] },
    { site: { callLetters: selectPropertyConfigId() }, sections },
  ]
  const story = mapStoryDataToModel({ ...mockStory, syndication: { targets } }, SITE)
  expect(story.syndicatedSections).toEqual(['/news', '/sports'])
})

// Braces become angle brackets only around something that reads as a tag. In "{a{b}" the first
// brace has no partner, so it stays and only "{b}" changes.
it.each([
  ['{p}Read {b}more{/b}{&NBSP;}now{/p}', '<p>Read <b>more</b> now</p>'],
  ['{a href="/x"}link{/a}', '<a href="/x">link</a>'],
  ['{} and a { b', '{} and a { b'],
  ['{a{b}', '{a<b>'],
])('turns %p into HTML', (text, html) => {
  expect(cleanRawRichText(text)).toBe(html)
})

it('requests a story from the content service, and fails when there is none', async () => {
  // Each request takes the next answer. The second has an empty list, so the mapper gets no
  // document and throws.
  const answers = [{ data: [{ ...mockStory, pageTitle: 'Fish &amp; chips' }] }, { data: [] }]
  const asked: string[] = []
  global.fetch = (async (url: string) => {
    asked.push(url)
    return new Response(JSON.stringify(answers.shift()))
  }) as typeof fetch

  expect(await service('https://content.test', 'a-slug', SOURCE.NETWORK, SITE)).toMatchObject({
    title: 'Fish & chips',
    images: [{ originalFilename: 'mock-ferry.jpg', description: 'The late boat leaves Port Alden.' }, {}],
  })
  // An undefined source falls back to the network. The slash and the question mark must be
  // encoded, or the id would change the path and start a query.
  await expect(service('https://content.test', '../gone?', undefined, SITE)).rejects.toThrow()
  expect(asked).toEqual(['https://content.test/story/a-slug', 'https://content.test/story/..%2Fgone%3F'])
})
