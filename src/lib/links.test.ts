/*
 * Covers how links from content are resolved against the site, compared with it and split into the
 * parts that screens and requests use. The tables concentrate on links that are not plain web
 * URLs: without a scheme, with other schemes, or with unusual slashes.
 */
import {
  ensureFullUrl,
  getFeedlistHeader,
  getStoryBasePath,
  getStorySection,
  getStorySlug,
  getUrlParams,
  isOnSite,
} from './links'

const site = 'https://www.example.com'

test.each([
  ['/news/local', site, `${site}/news/local`],
  ['news/local', site, `${site}/news/local`],
  ['/news/local', `${site}/`, `${site}/news/local`],
  ['', site, `${site}/`],
  ['\u00a0/news/local ', site, `${site}/news/local`],
  ['tel:5550100', site, 'tel:5550100'],
  [' mailto:news@example.com', site, 'mailto:news@example.com'],
  ['com.example.scores2://game/5', site, 'com.example.scores2://game/5'],
  ['HTTPS://other.example/a?b=c', site, 'HTTPS://other.example/a?b=c'],
  ['//other.example/a', site, 'https://other.example/a'],
  ['//www.example.com/a', site, `${site}/a`],
  ['www.example.com/closings', site, `${site}/closings`],
  ['https://', site, 'https://'],
])('resolves %p against %p: %p', (url, base, full) => expect(ensureFullUrl(url, base)).toBe(full))

test.each([
  [`${site}/news/local?page=2#top`, '/news/local?page=2#top'],
  ['http://localhost:8080/watch', '/watch'],
  ['https://qa.example.com/news', '/news'],
  [site, ''],
  ['www.example.com/news', '/news'],
  ['https:/www.example.com/news', '/news'],
  ['https:\\\\www.example.com/news', '/news'],
])('returns the part after the host of %p: %p', (url, rest) => expect(getUrlParams(url)).toBe(rest))

// Origins are compared, not beginnings of text: the fourth and fifth URLs start with the site's
// URL but lead to the host other.example. Parsing also lowercases the host and drops the default
// port 443.
test.each([
  [`${site}/news`, true],
  [`${site}?a=1`, true],
  [site, true],
  [`${site}.other.example/`, false],
  [`${site}@other.example/`, false],
  ['HTTPS://WWW.EXAMPLE.COM/news', true],
  [`${site}:443/news`, true],
  ['http://www.example.com/', false],
  ['/news', false],
])('checks whether %p is on the site: %p', (url, own) => expect(isOnSite(url, site)).toBe(own))

test('reads slug, section and title from a link', () => {
  const link = `${site}/article/news/local/harbor-bridge-reopens/410-7f3a?utm=x`
  expect(getStorySlug(link)).toBe('410-7f3a')
  expect(getStorySection(link)).toBe('/article/news/local/harbor-bridge-reopens')
  expect(getStoryBasePath(`${site}/410-7f3a`)).toBe('')
  expect(getStorySlug(`${site}/`)).toBe('')
  // The query is cut off before the path is split, otherwise the slash in "x/y" would make "y" the
  // last segment.
  expect(getFeedlistHeader(`${site}/news/nation-world/?utm=x/y#top`)).toBe('nation world')
  expect(getFeedlistHeader(`${site}/topic/Port%20Alden/`)).toBe('Port Alden')
})
