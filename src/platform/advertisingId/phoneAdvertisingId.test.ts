/*
 * Tests the phone's `advertisingId` with a fake native module whose answers each test sets. The
 * tested module keeps its id between tests, so a simulated return to the app clears it before each
 * one.
 */
import { NativeModules } from 'react-native'
import { simulator } from '../simulator.web'
import type * as OnPhone from '.'

const { advertisingId } = jest.requireActual<typeof OnPhone>('./index.ts')
const getId = jest.fn<Promise<string | null>, []>()
NativeModules.AdvertisingId = { getId }

function leaveApp() {
  // The background state has to come first: the simulated app state ignores a state that equals
  // the current one, so `active` alone would clear nothing.
  simulator.send('appState', 'background')
  simulator.send('appState', 'active')
}

beforeEach(() => {
  jest.useFakeTimers()
  leaveApp()
})
afterAll(() => jest.useRealTimers())

it('reads the id again only after the app was in the background', async () => {
  getId.mockResolvedValueOnce('first')
  expect([await advertisingId.getId(), await advertisingId.getId()]).toEqual(['first', 'first'])

  getId.mockResolvedValueOnce(null)
  leaveApp()
  expect(await advertisingId.getId()).toBe('00000000-0000-0000-0000-000000000000')
})

it('reads the id again after a failure', async () => {
  getId.mockRejectedValueOnce(new Error('No services')).mockResolvedValueOnce('second')
  await expect(advertisingId.getId()).rejects.toThrow('No services')
  // Gives `fetchId` time to drop the failed promise. Until then, another call would get the same
  // rejection.
  await jest.advanceTimersByTimeAsync(0)
  expect(await advertisingId.getId()).toBe('second')
})

it('times out once for all callers if Android does not respond, and still accepts a late id', async () => {
  let answer = (_: string) => {}
  // The reset also clears the calls of earlier tests, which the count at the end would otherwise
  // include.
  getId.mockReset().mockReturnValue(new Promise((resolve) => (answer = resolve)))
  const first = expect(advertisingId.getId()).rejects.toThrow()
  await jest.advanceTimersByTimeAsync(3000)
  await first
  await expect(advertisingId.getId()).rejects.toThrow()

  const onChange = jest.fn()
  const stop = advertisingId.onChange(onChange)
  answer('late')
  await jest.advanceTimersByTimeAsync(0)
  expect(onChange).toHaveBeenCalled()
  expect(await advertisingId.getId()).toBe('late')
  expect(getId).toHaveBeenCalledTimes(1)
  stop()
})
