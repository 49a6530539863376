/*
 * Mounts the orientation hook on the real store, switches full-screen mode on and off, and
 * compares the calls that the simulator has recorded.
 */
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { store } from '@/data/store'
import { setFullscreenMode } from '@/data/video'
import { simulator } from '@/platform/simulator.web'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { useScreenOrientation } from './useScreenOrientation'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

const fill = (isFull: boolean) => act(async () => store.dispatch(setFullscreenMode(isFull)))

test.each([
  ['phone', 390, 'portrait'],
  ['tablet', 800, 'free'],
])(
  'a full-screen video turns a %s to landscape; after the video, the previous orientation returns',
  async (_, width, rule) => {
    // Both rows use the same simulator, and the navigation bar list is compared as a whole, so it
    // must start empty.
    simulator.lists.orientation = []
    simulator.lists.navigationBar = []
    serveOnly({ ffEnableTabletMode: true })
    // jsdom does no layout, so the size is set by hand. `configurable` lets the second row define
    // it again.
    Object.defineProperty(document.documentElement, 'clientWidth', { value: width, configurable: true })
    Object.defineProperty(document.documentElement, 'clientHeight', { value: 900, configurable: true })
    window.dispatchEvent(new Event('resize'))
    const { unmount } = renderHook(() => useScreenOrientation(true), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    })
    await fill(true)
    await fill(false)
    // Only the last three entries count, so extra calls while mounting do no harm. A width of 390
    // gives portrait, landscape, portrait.
    expect(simulator.lists.orientation?.slice(-3)).toEqual([rule, 'landscape', rule])
    expect(simulator.lists.navigationBar).toEqual(['hidden', 'shown'])
    unmount()
  },
)
