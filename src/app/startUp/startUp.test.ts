/*
 * Runs start-up through `useAppInit` on the real store, with network, flags and platform services
 * replaced, and checks the first screen, the feed defaults and the ids given to the consent
 * service. A test sets flags with `serveOnly`, stores values if it needs them, then calls `run`,
 * which drives `init` to its end on a fake clock. Store and simulator are shared by the tests, so
 * the completion state, the ppid and the simulator's lists are reset before each one.
 */
import { act, renderHook } from '@testing-library/react'
import { createElement, type PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { selectAppInitComplete, setAppInitComplete } from '@/data/extensions'
import { selectPpid, setPpid } from '@/data/ppid'
import { selectShortsEnabled, selectShouldShowWeatherWidget } from '@/data/settings'
import { store } from '@/data/store'
import { advertisingId } from '@/platform/advertisingId'
import { consentService } from '@/platform/consent'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { simulator } from '@/platform/simulator.web'
import { useAppInit } from './useAppInit'

// Jest moves this call above the imports, so the app code reads the same fake module that
// `serveOnly` changes.
jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))
// A fixed id makes the ppid predictable; the last test looks for it in both the consent URL and
// the store.
jest.mock('expo-crypto', () => ({ randomUUID: () => 'new-id' }))

/**
 * Reads the list at call time, because `beforeEach` replaces `simulator.lists` as a whole.
 */
const errors = () => (simulator.lists.errors ?? []) as { category: string; message: string }[]

const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children })

/** Runs start-up and returns the first screen. Start-up must end within 55 seconds, even if nothing responds. */
async function run() {
  const { result } = renderHook(useAppInit, { wrapper })
  await act(async () => {
    // Awaiting `init` here would hang: its waits end only when the fake clock moves, which the
    // next statement does. The async form of the advance also lets promise callbacks run between
    // timers.
    const ended = result.current.init(() => true)
    await jest.advanceTimersByTimeAsync(55_000)
    await ended
  })
  // `startUp` sets this in its last dispatch, so true means that no step was left hanging.
  expect(selectAppInitComplete(store.getState())).toBe(true)
  return result.current.initialRouteName
}

beforeEach(() => {
  jest.useFakeTimers()
  localStorage.clear()
  simulator.lists = {}
  // The store outlives a test, and start-up skips `fetchPpid` if it already finds a ppid there.
  store.dispatch(setAppInitComplete(false))
  store.dispatch(setPpid(''))
  // All requests fail, including the one for the reader's location.
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Offline'))
})
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

// The two rows need different protection: a rejection can be caught at once, but a promise that
// stays pending can only be left behind by a timeout.
it.each([
  ['fails', () => Promise.reject(new Error('No storage'))],
  ['never responds', () => new Promise<never>(() => {})],
])('opens the app even if the storage %s', async (_, answer) => {
  serveOnly({ ffEnableWidgets: true })
  jest.spyOn(LocalStorageWrapper, 'get').mockImplementation(answer)
  jest.spyOn(advertisingId, 'getId').mockImplementation(answer)
  expect(await run()).toBe('Main')
  expect(errors()).toContainEqual(expect.objectContaining({ category: 'App Level Error' }))
})

// `launches` is the count in storage when start-up begins. Two rows share the widget flag and mark
// its boundary: a count of 2 opens `Main`, 3 opens `WidgetOnBoarding`.
it.each([
  { launches: 2, flags: {}, first: 'Main' },
  { launches: 3, flags: { ffEnableWidgets: true }, first: 'WidgetOnBoarding' },
  { launches: 2, flags: { ffEnableWidgets: true }, first: 'Main' },
  {
    launches: 2,
    flags: { bottomNavBar: [{ name: 'Me', screenID: 'Me', slug: 'me', path: 1 }] },
    first: 'Main',
  },
  {
    launches: 1,
    flags: { ffUserRegistration: true, ffUserRegistrationPrompt: true },
    first: 'Authentication Start',
  },
])('opens $first at launch $launches with $flags', async ({ launches, flags, first }) => {
  serveOnly(flags)
  await LocalStorageWrapper.set({ '@app/APP_LAUNCH_COUNT': launches })
  expect(await run()).toBe(first)
})

it('does not affect the next start when Android closes the window during start-up', async () => {
  serveOnly({ ffEnableWidgets: true })
  await LocalStorageWrapper.set({ '@app/APP_LAUNCH_COUNT': 3 })
  const { result } = renderHook(useAppInit, { wrapper })
  await act(async () => {
    // Not awaited, because this promise never resolves: once `restore` has ended,
    // `whileWindowOpen` sees a closed window and stops there. The first screen is not determined,
    // so the stored count of 3 still leads the second run to the onboarding.
    void result.current.init(() => false)
    await jest.advanceTimersByTimeAsync(55_000)
  })
  expect(selectAppInitComplete(store.getState())).toBe(false)
  expect(await run()).toBe('WidgetOnBoarding')
})

it('requests the location at the same time as the first stories', async () => {
  serveOnly()
  const start = Date.now()
  // Stays infinite if the request is never made, so that case fails the test too.
  let askedAfterMs = Infinity
  jest.mocked(fetch).mockImplementation(async (request) => {
    if (String(request).endsWith('/custparams')) askedAfterMs = Date.now() - start
    throw new Error('Offline')
  })
  await run()
  // `restore` takes at least 3000 ms, so a request that waited for it would miss this limit. The
  // clock is fake, so the speed of the machine does not matter.
  expect(askedAfterMs).toBeLessThan(1000)
})

/** Whether the news is shown as story shorts, and whether the feed shows the weather card. */
const shown = () => {
  const state = store.getState()
  return { shorts: selectShortsEnabled(state), weather: selectShouldShowWeatherWidget(state) }
}

it('applies the defaults of the feed; the weather card also follows later changes', async () => {
  serveOnly({ ffShortsToggleDefaultOn: true, defaultShowWeatherWidget: false })
  await run()
  expect(shown()).toEqual({ shorts: true, weather: false })
  // The hook from `run` is still mounted and its flag listener applies the weather default again.
  // The shorts default is applied only within `startUp`, so it stays true.
  serveOnly({ ffShortsToggleDefaultOn: false, defaultShowWeatherWidget: true })
  await jest.advanceTimersByTimeAsync(100)
  expect(shown()).toEqual({ shorts: true, weather: true })
})

it('uses flags that load while stored data is being restored', async () => {
  serveOnly()
  // Fires at 1000 ms on the fake clock, inside the 3000 ms minimum of `restore`, and so before
  // `applyShortsDefault` reads the flags.
  setTimeout(() => serveOnly({ ffShortsToggleDefaultOn: true, defaultShowWeatherWidget: true }), 1000)
  await run()
  expect(shown()).toEqual({ shorts: true, weather: true })
})

it('passes the permitted ids to the consent service, even if that is enabled later, and starts the recommendations', async () => {
  serveOnly()
  await run()
  expect(simulator.lists.recommendations).toEqual([{ started: 'brakmont-network-androidapp' }])
  expect(consentService.getPageUrl()).toMatch(/\?aaid=[^&]+&ppid=new-id$/)

  // With tracking limited, `identifyReader` passes no `aaid`, so the second URL carries the ppid
  // alone. That run takes the ppid from the store.
  simulator.send('adTrackingLimited', true)
  await run()
  expect(consentService.getPageUrl()).toMatch(/\?ppid=new-id$/)
  expect(selectPpid(store.getState())).toBe('new-id')
})
