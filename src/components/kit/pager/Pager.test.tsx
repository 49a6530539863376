/*
 * Tests how the pager mounts pages and which positions it scrolls to, in a DOM that has no real
 * layout. Heights are faked, `scroll` only records its calls, and the tests send layout, scroll
 * and touch events by hand. Delayed work runs when a test advances the fake timers. The `load` and
 * `scroll` mocks are shared by the tests, so some clear `scroll` before the step they check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { useEffect, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createLightweightMockedStore } from '@tests/mockedStore'
import { Pager } from './Pager'

const HEIGHT = 800
const items = ['first', 'second', 'third', 'fourth']
const load = jest.fn()
const scroll = jest.fn()
/**
 * Reports a layout change of the given element. It is unset until the first observer is created,
 * and each new observer replaces it.
 */
let layOut: (target: Element) => void

/**
 * Records its name when it mounts, so a page that is unmounted and mounted again appears twice in
 * `load`.
 */
function Clip({ name }: { name: string }) {
  useEffect(() => load(name), [name])
  return null
}

/**
 * `onPage` does nothing here, so the `page` prop changes only when a test renders again.
 */
const pagerAt = (page: number, edition?: number, header?: ReactNode) => (
  <Pager
    testID="pager"
    header={header}
    items={items}
    keyOf={(name) => name}
    renderPage={(name) => <Clip name={name} />}
    page={page}
    edition={edition}
    onPage={() => {}}
    batchOffset={1}
  />
)

beforeAll(() => {
  jest.useFakeTimers()
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(HEIGHT)
  jest.spyOn(Element.prototype, 'clientHeight', 'get').mockReturnValue(HEIGHT)
  Element.prototype.scroll = scroll
  window.ResizeObserver = class {
    constructor(tell: ResizeObserverCallback) {
      layOut = (target) => tell([{ target } as ResizeObserverEntry], this)
    }
    observe() {}
    unobserve() {}
    disconnect() {}
  }
})

test('mounts the neighbours of the page that slides in only once', () => {
  const { rerender } = render(pagerAt(0))
  rerender(pagerAt(1))
  // The positions cross the middle between the pages at 400 and end exactly on the second page.
  for (const scrollTop of [10, 300, 500, HEIGHT]) {
    fireEvent.scroll(screen.getByTestId('pager'), { target: { scrollTop } })
    act(() => jest.advanceTimersByTime(20))
  }
  // A remount would repeat a name, and mounting too far ahead would add 'fourth'.
  expect(load.mock.calls.flat()).toEqual(['first', 'second', 'third'])
})

test('a late layout event does not bring the previous page back', () => {
  const { rerender } = render(pagerAt(1))
  // The layout event arrives while page 1 is current, but its timers run after the change to page
  // 0. A stale scroll would end at 800 instead of 0.
  layOut(screen.getByTestId('pager'))
  rerender(pagerAt(0))
  act(() => jest.runOnlyPendingTimers())
  expect(scroll).toHaveBeenLastCalledWith(expect.objectContaining({ top: 0 }))
})

test('slides to a neighbour, but jumps to it if the edition changes', () => {
  const { rerender } = render(pagerAt(0, 1))
  rerender(pagerAt(1, 1))
  expect(scroll).toHaveBeenLastCalledWith(expect.objectContaining({ top: HEIGHT, behavior: 'smooth' }))
  fireEvent.scroll(screen.getByTestId('pager'), { target: { scrollTop: HEIGHT } })
  rerender(pagerAt(0, 2))
  expect(scroll).toHaveBeenLastCalledWith(expect.objectContaining({ top: 0, behavior: 'auto' }))
})

test('does not undo a swipe that starts before the first layout event', () => {
  render(pagerAt(0))
  const pager = screen.getByTestId('pager')
  const tell = (event: string) => act(() => void pager.dispatchEvent(new Event(event)))
  tell('touchstart')
  fireEvent.scroll(pager, { target: { scrollTop: 40 } })
  // The layout event comes while the finger is still down and the content has moved by 40.
  layOut(pager)
  act(() => jest.runOnlyPendingTimers())
  scroll.mockClear()
  tell('touchend')
  fireEvent.scroll(pager, { target: { scrollTop: HEIGHT } })
  tell('scrollend')
  expect(scroll).not.toHaveBeenCalled()
})

test('below a header, a swipe turns the page even if the browser starts to scroll late', () => {
  render(<Provider store={createLightweightMockedStore()}>{pagerAt(0, 1, <Clip name="header" />)}</Provider>)
  const pager = screen.getByTestId('pager')
  layOut(pager)
  // The header reports a height of 800 too, so the first page starts at 800 and the second at
  // 1600.
  layOut(pager.firstElementChild!.firstElementChild!)
  act(() => jest.runOnlyPendingTimers())
  // Scroll past the header, so that the first page is visible.
  fireEvent.scroll(pager, { target: { scrollTop: HEIGHT } })
  scroll.mockClear()

  // A plain `Event` has no `touches`, so they are attached by hand.
  const touch = (type: string, ...touches: { clientX: number; clientY: number }[]) =>
    fireEvent(pager, Object.assign(new Event(type), { touches }))
  touch('touchstart', { clientX: 0, clientY: 500 })
  touch('touchmove', { clientX: 0, clientY: 300 })
  // This event comes after the finger has moved and leaves `scrollTop` as it is.
  fireEvent.scroll(pager)
  touch('touchend')
  act(() => jest.advanceTimersByTime(1000))
  expect(scroll).toHaveBeenLastCalledWith(expect.objectContaining({ top: 2 * HEIGHT }))
})
