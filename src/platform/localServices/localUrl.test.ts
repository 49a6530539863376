/*
 * Checks the conversion of URLs in both directions. The host pattern is built once at import, but
 * the environment variable is read on each call, so a test can switch the local services on after
 * importing.
 */
import { toLocalUrl, toOutsideUrl } from './localUrl'

jest.mock('../manifest', () => ({ getManifest: () => ({ extra: { siteSlug: 'wjqvexample' } }) }))

const LOCAL = 'http://localhost/services/'

afterEach(() => {
  // Assigning undefined would store the text 'undefined', which counts as switched on.
  delete process.env.EXPO_PUBLIC_LOCAL_SERVICES
})

it.each([
  [
    'https://content.brakmont.example/news/local?page=2',
    `${LOCAL}content.brakmont.example/news/local?page=2`,
  ],
  ['https://www.example.com', `${LOCAL}www.example.com`],
  ['https://www.youtube.com/iframe_api', `${LOCAL}www.youtube.com/iframe_api`],
  ['https://example.com/weather#radar', `${LOCAL}example.com/weather#radar`],
  ['https://profile.wjqvexample.tv/api', `${LOCAL}profile.wjqvexample.tv/api`],
])('converts %s to its URL on the local services, and back', (outside, local) => {
  process.env.EXPO_PUBLIC_LOCAL_SERVICES = 'same-origin'
  expect(toLocalUrl(outside)).toBe(local)
  expect(toOutsideUrl(local)).toBe(outside)
})

// The first host lacks a dot before `example.com`, and in the second the name goes on after it,
// where the pattern demands `/`, `?`, `#` or the end.
it.each(['https://notexample.com/', 'https://www.example.com.evil.org/', 'file:///cache/sun.svg', 'tel:911'])(
  'does not change %s',
  (url) => {
    process.env.EXPO_PUBLIC_LOCAL_SERVICES = 'same-origin'
    expect(toLocalUrl(url)).toBe(url)
    expect(toOutsideUrl(url)).toBe(url)
  },
)

it('changes no URL in a build without local services', () => {
  expect(toLocalUrl('https://www.example.com/')).toBe('https://www.example.com/')
  expect(toOutsideUrl(`${LOCAL}www.example.com/`)).toBe(`${LOCAL}www.example.com/`)
})
