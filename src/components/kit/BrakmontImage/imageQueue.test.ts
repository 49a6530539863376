/*
 * Tests the order in which the queue starts images, without rendering anything. Each image is a
 * single letter or digit: `draw` enqueues it, `load` notes its name, and its function in `leave`
 * ends its turn. `begun` then returns the names that have started since it was last called.
 */
import { enqueueImage } from './imageQueue'

let inFront = 'feed'
let loaded: string[] = []
let leave: Record<string, () => void> = {}

function draw(names: string, { screen = 'feed', inView = '', isKept = false } = {}) {
  for (const name of names)
    leave[name] = enqueueImage({
      isInFront: () => screen === inFront,
      isInView: () => inView.includes(name),
      isCached: async () => isKept,
      load: () => loaded.push(name),
    })
}
/** Names of the images that have started to load since the last call. */
async function begun() {
  // Advancing by 0 ms lets pending microtasks and promises finish, including the cache checks,
  // without reaching a load timeout.
  await jest.advanceTimersByTimeAsync(0)
  const names = loaded.join('')
  loaded = []
  return names
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] })
  inFront = 'feed'
})
// The queue lives in its module, so images left over from one test would take turns in the next.
afterEach(() => {
  for (const name in leave) leave[name]!()
  leave = {}
  loaded = []
})

// Ending c twice frees one turn, not two. f leaves while it waits, so it frees none and is skipped
// when a ends.
test('loads four images at once, and the next one when one of them ends', async () => {
  draw('abcdefgh')
  expect(await begun()).toBe('abcd')
  leave.c!()
  leave.c!()
  expect(await begun()).toBe('e')
  leave.f!()
  leave.a!()
  expect(await begun()).toBe('g')
})

test('loads visible images first, then the rest of the screen, then covered screens and closed drawers', async () => {
  draw('1234')
  await begun()
  draw('x', { screen: 'closed drawer', inView: 'x' })
  draw('abcd', { inView: 'cd' })
  draw('uvw', { screen: 'story', inView: 'v' })
  inFront = 'story'
  leave[1]!()
  leave[2]!()
  expect(await begun()).toBe('vu')
  inFront = 'feed'
  leave[3]!()
  leave[4]!()
  leave.v!()
  leave.u!()
  expect(await begun()).toBe('cdab')
  leave.a!()
  leave.b!()
  expect(await begun()).toBe('xw')
})

test('after a long fling, loads the images that have come into view instead of those that have left it', async () => {
  draw('abcdefgh')
  await begun()
  for (const name of 'abcd') leave[name]!()
  draw('wxyz', { inView: 'wxyz' })
  expect(await begun()).toBe('wxyz')
})

// a lost its turn at 10,000 ms, so its late end starts nothing and i keeps waiting.
test('after ten seconds, lets the next image load, and ignores the late end of the slow one', async () => {
  draw('abcdefghi')
  await begun()
  await jest.advanceTimersByTimeAsync(9_999)
  expect(await begun()).toBe('')
  await jest.advanceTimersByTimeAsync(1)
  expect(await begun()).toBe('efgh')
  leave.a!()
  expect(await begun()).toBe('')
})

// k loads beside the four others and never holds a turn, so its end does not let e start.
test('loads cached images without waiting', async () => {
  draw('abcd')
  draw('e')
  draw('k', { isKept: true })
  expect(await begun()).toBe('abcdk')
  leave.k!()
  expect(await begun()).toBe('')
  leave.a!()
  expect(await begun()).toBe('e')
})
