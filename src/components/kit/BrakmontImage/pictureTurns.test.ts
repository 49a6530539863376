import { waitForTurn } from './pictureTurns'

let inFront = 'feed'
let loaded: string[] = []
let leave: Record<string, () => void> = {}

const screens = {
  feed: { isFocused: () => inFront === 'feed' },
  story: { isFocused: () => inFront === 'story' },
}

function draw(names: string, { screen = screens.feed, isOpened = true, inView = '', isKept = false } = {}) {
  for (const name of names)
    leave[name] = waitForTurn({
      screen,
      isOpened: () => isOpened,
      isInView: () => inView.includes(name),
      isKept: async () => isKept,
      load: () => loaded.push(name),
    })
}
/** Those that have begun to load since the last call. */
function begun() {
  const names = loaded.join('')
  loaded = []
  return names
}

beforeEach(() => {
  jest.useFakeTimers()
  inFront = 'feed'
})
afterEach(() => {
  for (const name in leave) leave[name]!()
  leave = {}
  loaded = []
})

test('four load at once, and each that ends makes way for the next one', () => {
  draw('abcdefgh')
  expect(begun()).toBe('abcd')
  leave.c!()
  leave.c!()
  expect(begun()).toBe('e')
  leave.f!()
  leave.a!()
  expect(begun()).toBe('g')
})

test('what the reader sees comes first, then the rest of the screen in front, last what is covered or closed', () => {
  draw('1234')
  draw('x', { isOpened: false, inView: 'x' })
  draw('abcd', { inView: 'cd' })
  draw('uvw', { screen: screens.story, inView: 'v' })
  begun()
  inFront = 'story'
  leave[1]!()
  leave[2]!()
  expect(begun()).toBe('vu')
  inFront = 'feed'
  leave[3]!()
  leave[4]!()
  leave.v!()
  leave.u!()
  expect(begun()).toBe('cdab')
  leave.a!()
  leave.b!()
  expect(begun()).toBe('xw')
})

test('after ten seconds a picture no longer holds up the others, and its late end frees no second place', () => {
  draw('abcdefghi')
  begun()
  jest.advanceTimersByTime(9_999)
  expect(begun()).toBe('')
  jest.advanceTimersByTime(1)
  expect(begun()).toBe('efgh')
  leave.a!()
  expect(begun()).toBe('')
})

test('a picture that the phone has needs no turn', async () => {
  draw('abcd')
  draw('k', { isKept: true })
  draw('e')
  await jest.advanceTimersByTimeAsync(0)
  expect(begun()).toBe('abcdk')
  leave.k!()
  expect(begun()).toBe('')
  leave.a!()
  expect(begun()).toBe('e')
})
