/*
 * Checks `isLiveStream` against small playlists served by a replaced `fetch`, first for the kinds
 * of playlist and then for requests that fail once.
 */
import { isLiveStream } from './isLiveStream'

const FILM = '#EXTM3U\n#EXTINF:4,\n1.ts\n#EXT-X-ENDLIST\n'
/**
 * Differs from `FILM` only in the missing end marker, which is what makes it live.
 */
const BROADCAST = '#EXTM3U\n#EXTINF:4,\n1.ts\n'
/**
 * Windows line endings check that the carriage return doesn't become part of the variant's name.
 */
const variantOf = (name: string) => `#EXTM3U\r\n#EXT-X-STREAM-INF:BANDWIDTH=800000\r\n${name}\r\n`

test.each([
  ['a recording', { '/a/main.m3u8': FILM }, false],
  ['a broadcast', { '/a/main.m3u8': BROADCAST }, true],
  [
    'a recording in several qualities',
    { '/a/main.m3u8': variantOf('low/1.m3u8'), '/a/low/1.m3u8': FILM },
    false,
  ],
  [
    'a broadcast in several qualities',
    { '/a/main.m3u8': variantOf('/low.m3u8'), '/low.m3u8': BROADCAST },
    true,
  ],
  ['a file that is not a playlist', { '/a/main.m3u8': '<html></html>' }, false],
])('recognises whether a stream is live: %s', async (_, files: Record<string, string>, isLive) => {
  // `new URL` throws without a scheme, so the address must have been completed before it gets
  // here.
  global.fetch = (async (url: string) => new Response(files[new URL(url).pathname])) as typeof fetch
  expect(await isLiveStream('//videos.example/a/main.m3u8')).toBe(isLive)
})

test.each([
  ['connection', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['server', async () => new Response('', { status: 503 })],
])('recognises a live stream even if the %s fails once', async (_, fail) => {
  // Both playlists fail once, so each needs its own retry. The order matters, as every request
  // takes the next answer.
  const answers = [
    fail,
    async () => new Response(variantOf('low.m3u8')),
    fail,
    async () => new Response(BROADCAST),
  ]
  global.fetch = (() => answers.shift()!()) as typeof fetch
  expect(await isLiveStream('https://videos.example/main.m3u8')).toBe(true)
})
