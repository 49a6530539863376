/*
 * Checks which waiting pictures `waitForTurn` starts, and when, using plain callbacks instead of
 * components. The tests change `inFront` or call functions from `leave`, then compare the letters
 * that `begun` collects. The callbacks read `inFront` at the moment of choosing, so a change also
 * affects pictures that already wait.
 */
import { waitForTurn } from './pictureTurns'

let inFront = 'feed'
let loaded: string[] = []
let leave: Record<string, () => void> = {}

function draw(names: string, { screen = 'feed', inView = '', isKept = false } = {}) {
  for (const name of names)
    leave[name] = waitForTurn({
      isInFront: () => screen === inFront,
      isInView: () => inView.includes(name),
      isKept: async () => isKept,
      load: () => loaded.push(name),
    })
}
/** Those that have begun to load since the last call. */
async function begun() {
  await jest.advanceTimersByTimeAsync(0)
  const names = loaded.join('')
  loaded = []
  return names
}

beforeEach(() => {
  // `queueMicrotask` stays real, so awaiting `begun` is enough to run the queue, while the
  // ten-second timers move only when a test advances them.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] })
  inFront = 'feed'
})
afterEach(() => {
  for (const name in leave) leave[name]!()
  leave = {}
  loaded = []
})

test('four load at once, and each that ends makes way for the next one', async () => {
  draw('abcdefgh')
  expect(await begun()).toBe('abcd')
  leave.c!()
  leave.c!()
  expect(await begun()).toBe('e')
  leave.f!()
  leave.a!()
  expect(await begun()).toBe('g')
})

// With the story in front, two free turns go to v, which is in view, and then to u. Back on the
// feed, c and d precede a and b. At the end, neither x nor w is in front, so they start in the
// order of mounting, and being in view does not help x.
test('what the reader sees comes first, then the rest of the screen in front, last what is covered or closed', async () => {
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

// All of this happens before the next microtask, so w to z are already waiting when the four free
// turns are given, and they pass e to h.
test('in a list that is thrown far, the turns of those that go are left to those that come', async () => {
  draw('abcdefgh')
  await begun()
  for (const name of 'abcd') leave[name]!()
  draw('wxyz', { inView: 'wxyz' })
  expect(await begun()).toBe('wxyz')
})

test('after ten seconds a picture no longer holds up the others, and its late end frees no second place', async () => {
  draw('abcdefghi')
  await begun()
  await jest.advanceTimersByTimeAsync(9_999)
  expect(await begun()).toBe('')
  await jest.advanceTimersByTimeAsync(1)
  expect(await begun()).toBe('efgh')
  leave.a!()
  expect(await begun()).toBe('')
})

test('a picture that the phone has needs no turn', async () => {
  draw('abcd')
  draw('e')
  draw('k', { isKept: true })
  expect(await begun()).toBe('abcdk')
  leave.k!()
  expect(await begun()).toBe('')
  leave.a!()
  expect(await begun()).toBe('e')
})
