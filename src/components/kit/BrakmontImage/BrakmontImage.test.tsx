/*
 * Renders real `BrakmontImage` components against the shared image queue and reads from the DOM
 * which images have got their turn. A waiting image is an empty view, so it is missing from
 * `document.images` until the queue lets it load. Nothing loads by itself: a test fires `load` or
 * `error` to end a turn, then calls `names`, which first runs the queue's microtask. The names
 * come in document order, not in the order of loading.
 */
import { act, fireEvent, render } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Dimensions, UIManager } from 'react-native'
import { Provider } from 'react-redux'
import { retryEvents } from '@/data/connection/retryEvents'
import { store } from '@/data/store'
import { BrakmontImage, OpenedContext } from '.'

// Use the Android version, because in a browser images don't wait for their turn.
jest.mock('./QueuedImage', () => jest.requireActual('./QueuedImage.tsx'))

let folder = 0
/** Creates a URL that is unique to the test, because an image that has loaded once doesn't wait again. */
const address = (name: string) => `https://images.brakmont.example/${folder}/${name}`

// The fake timers also hold back the queue's microtasks, until `images` runs them.
beforeEach(() => {
  jest.useFakeTimers()
  folder++
})

function images() {
  // Run the microtask in which the queue starts to load images.
  act(() => jest.runAllTicks())
  return [...document.images]
}
const image = (name: string) => images().find(({ src }) => src === address(name))!
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

/** Names of the images that are loading or have loaded. */
const names = () =>
  images()
    .map(({ src }) => src.replace(address(''), ''))
    .join(' ')

/**
 * The key is the position, so a rerender gives an existing cell another `uri`, as a list does when
 * it recycles its cells.
 */
const draw = (pictures: string) => (
  <>
    {pictures.split(' ').map((name, at) => (
      <BrakmontImage key={at} uri={address(name)} testID={`place ${at}`} style={{ height: 90 }} />
    ))}
  </>
)

// When a and f leave, only a frees a turn, because f was still waiting. The turn goes to g, which
// was mounted before h and i. At the end, b shows in a new cell without a turn, because it has
// loaded before.
test('on Android, loads the images of a list four at a time, also after scrolling, and reserves their space', () => {
  const list = render(draw('a b c d e f g'), { wrapper })
  expect(names()).toBe('a b c d')
  expect(list.getByTestId('place 6').style.height).toBe('90px')

  fireEvent.load(image('b'))
  expect(names()).toBe('a b c d e')
  // The cells of a and f now show other images.
  list.rerender(draw('h b c d e i g'))
  expect(names()).toBe('b c d e g')
  list.rerender(draw('b'))
  expect(names()).toBe('b')
})

// In the last step, e, f, g and h hold all four turns and i still waits, but a appears because its
// URL has already loaded.
test('shows an image that has loaded before at once when a list renders it again', () => {
  const list = render(draw('a b c d'), { wrapper })
  expect(names()).toBe('a b c d')
  fireEvent.load(image('a'))
  list.rerender(draw('e f g h i j'))
  expect(names()).toBe('e f g h')
  list.rerender(draw('e f g h i a'))
  expect(names()).toBe('e f g h a')
})

// The window is 844 high. An image at 843 shows one point and counts as visible, while one at 844,
// or one that ends at -90 + 90 = 0, does not. The drawer's image lies inside the window at 700,
// but has to wait until its context turns true.
test('loads visible images next, and those in a drawer once it is open', () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 })
  jest
    .spyOn(UIManager, 'measureInWindow')
    .mockImplementation((place, tell) =>
      tell(0, Number.parseFloat((place as unknown as HTMLElement).style.top), 390, 90),
    )
  const page = (isDrawerOpen: boolean) => (
    <>
      {draw('a b c d')}
      <OpenedContext value={isDrawerOpen}>
        <BrakmontImage uri={address('drawer')} style={{ top: 700 }} />
      </OpenedContext>
      <BrakmontImage uri={address('above')} style={{ top: -90 }} />
      <BrakmontImage uri={address('below')} style={{ top: 844 }} />
      <BrakmontImage uri={address('seen')} style={{ top: 843 }} />
    </>
  )
  const { rerender } = render(page(false), { wrapper })
  fireEvent.load(image('a'))
  expect(names()).toBe('a b c d seen')
  rerender(page(true))
  fireEvent.load(image('b'))
  expect(names()).toBe('a b c d drawer seen')
})

// After 50 ms the failed image remounts and joins the end of the queue. So the turn that b frees
// goes to f, and a gets the one from c.
test('lets the next image load when one fails, and retries the failed image later', () => {
  render(draw('a b c d e f'), { wrapper })
  fireEvent.error(image('a'))
  expect(names()).toBe('a b c d e')
  act(() => jest.advanceTimersByTime(50))
  expect(names()).toBe('b c d e')
  fireEvent.load(image('b'))
  fireEvent.load(image('c'))
  expect(names()).toBe('a b c d e f')
})

test('loads an image when the network returns, even if no other request had failed', async () => {
  global.fetch = () => Promise.reject(new TypeError('Failed to fetch'))
  render(draw('a'), { wrapper })
  // The first failure leads to a retry and the second to the station's icon, so the image's own
  // URL is gone after two rounds.
  for (let tries = 0; tries < 2; tries++) {
    fireEvent.error(image('a'))
    await act(() => jest.advanceTimersByTimeAsync(50))
  }
  expect(names()).not.toBe('a')
  act(() => retryEvents.trackRequest(true, '/alerts'))
  expect(names()).toBe('a')
})

// The caller's `onError` replaces the built-in one, so the image is still there after the retry
// delay.
test('calls the onLoad and onError of the caller', () => {
  const [onLoad, onError] = [jest.fn(), jest.fn()]
  render(<BrakmontImage uri={address('a')} onLoad={onLoad} onError={onError} />, { wrapper })
  fireEvent.load(image('a'))
  fireEvent.error(image('a'))
  expect(onLoad).toHaveBeenCalledWith({ source: { width: 0, height: 0 } })
  act(() => jest.advanceTimersByTime(50))
  expect(onError).toHaveBeenCalledTimes(1)
  expect(names()).toBe('a')
})
