/*
 * Checks which URLs change to https and which stay as they are, both for single URLs and for the
 * `src` attributes of a page. The last test sets an environment variable, which is deleted after
 * each test so that it can't affect another one.
 */
import { toNetworkUrl, withNetworkUrls } from './'

afterEach(() => {
  delete process.env.EXPO_PUBLIC_LOCAL_SERVICES
})

it.each([
  ['http://films.test/clip.mp4?id=1', 'https://films.test/clip.mp4?id=1'],
  ['HTTP://Films.test', 'https://Films.test'],
  ['//films.test/clip.mp4', 'https://films.test/clip.mp4'],
  ['http://films.test:80/live.m3u8', 'https://films.test/live.m3u8'],
  ['https://films.test/?from=http://other.test/', 'https://films.test/?from=http://other.test/'],
])('converts %s to %s', (served, asked) => {
  expect(toNetworkUrl(served)).toBe(asked)
})

// None of these match the site pattern: they have a port other than 80, a host that ends in a
// number, or no http host at all.
it.each([
  'http://localhost:8081/services/films.example/clip.mp4',
  'http://10.0.2.2:8081/assets/icon.png',
  'http://192.168.1.5/assets/icon.png',
  'http://my-computer.local:8081/assets/icon.png',
  'file:///cache/sun.svg',
  '/news/local',
])('does not change the local URL %s', (url) => {
  expect(toNetworkUrl(url)).toBe(url)
})

it("converts the URLs of a page's files, but not its links and text", () => {
  // The link and the text are the same for every `host`, so the comparison fails if they are
  // converted too.
  const page = (host: string) =>
    `<script async src="${host}platform.twitter.com/widgets.js"></script><a href="http://www.example.com/">http://www.example.com/</a>`
  expect(withNetworkUrls(page('//'))).toBe(page('https://'))
  process.env.EXPO_PUBLIC_LOCAL_SERVICES = 'same-origin'
  expect(withNetworkUrls(page('http://'))).toBe(page('http://localhost/services/'))
})
