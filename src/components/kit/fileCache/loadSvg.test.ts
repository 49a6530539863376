/*
 * Runs `loadSvg` with only the platform's file functions replaced. `mockAnswer` is the body of the
 * next download, `mockFiles` holds the stored texts with their times, and fake timers decide how
 * old a file is. Most cases load the same URL twice with different answers, and the `id` of the
 * drawing tells which answer was used.
 */
import { Constants, loadSvg } from '.'

const mockFiles = new Map<string, { text: string; at: number }>()
/**
 * Null stands for a download that never settles.
 */
let mockAnswer: string | null
jest.mock('@/platform/fileCache', () => ({
  fileCache: {
    cachesDirectory: '/caches',
    makeDirectory: async () => {},
    modifiedAt: async (path: string) => mockFiles.get(path)?.at ?? null,
    async download(_url: string, path: string) {
      if (mockAnswer === null) return new Promise(() => {})
      mockFiles.set(path, { text: mockAnswer, at: Date.now() })
      return 200
    },
    async move(from: string, to: string) {
      mockFiles.set(to, mockFiles.get(from)!)
    },
    readText: async (path: string) => mockFiles.get(path)?.text ?? Promise.reject(new Error('No file')),
  },
}))

const url = 'https://pictures.test/icon.svg'
const drawing = (id: string, path = 'M0 0') => `<svg id="${id}"><path d="${path}"/></svg>`
const shown = async () => (await loadSvg(url))?.props.id

beforeEach(() => {
  mockFiles.clear()
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

// `slice(0, -6)` cuts off `</svg>`. In "M0 0L1", the check removes "M0 0" and is left with "L1",
// because L needs two numbers.
it.each([
  '<!doctype html><html><body>Sign in to our Wi-Fi</body></html>',
  drawing('half').slice(0, -6),
  drawing('unreadable', 'M0 0L1'),
  '<svg><polygon points="0,0 1,undefined"/></svg>',
  '{"half',
  '',
])('rejects the response %j, and requests the icon again next time', async (answer) => {
  mockAnswer = answer
  await expect(loadSvg(url)).rejects.toThrow(Constants.DOWNLOAD_ERR_MSG)
  mockAnswer = drawing('first')
  expect(await shown()).toBe('first')

  // The file is now a full day old. The bad answer must not replace it, so the old drawing is
  // still returned.
  jest.advanceTimersByTime(Constants.DAY)
  mockAnswer = answer
  expect(await shown()).toBe('first')
})

// The first path is written as tightly as SVG permits: "1.5.5" is 1.5 and .5, and "012-1e-3" is
// the arc flags 0 and 1, then 2 and -1e-3.
it.each(['m1.5.5-2,3a1 1 0 012-1e-3zM0 0 4 5H1V2 3', '\n M0 0 ', ''])('accepts the path %j', async (path) => {
  mockAnswer = drawing('first', path)
  expect(await shown()).toBe('first')
})

it('gives up on a download that never ends', async () => {
  mockAnswer = null
  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler when it happens.
  const failed = expect(loadSvg(url)).rejects.toThrow()
  await jest.advanceTimersByTimeAsync(15_000)
  await failed
  mockAnswer = drawing('first')
  expect(await shown()).toBe('first')
})

it('reloads an icon that was cached while the clock was ahead', async () => {
  const now = Date.now()
  mockAnswer = drawing('first')
  jest.setSystemTime(now + Constants.DAY / 2)
  expect(await shown()).toBe('first')
  // The stored file is now dated 12 hours ahead. Its age would be negative, which a plain
  // comparison with the maximum age would take for fresh.
  jest.setSystemTime(now)
  mockAnswer = drawing('second')
  expect(await shown()).toBe('second')
})

it('accepts an icon with a comment after its closing tag', async () => {
  mockAnswer = `${drawing('noted')}\n<!-- Drawn for the station -->\n`
  expect(await shown()).toBe('noted')
})
