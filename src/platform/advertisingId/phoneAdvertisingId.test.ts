import { NativeModules } from 'react-native'
import { simulator } from '../simulator.web'
import type * as OnPhone from '.'

const { advertisingId } = jest.requireActual<typeof OnPhone>('./index.ts')
const getId = jest.fn<Promise<string | null>, []>()
NativeModules.AdvertisingId = { getId }

function leaveApp() {
  simulator.send('appState', 'background')
  simulator.send('appState', 'active')
}

beforeEach(() => {
  jest.useFakeTimers()
  leaveApp()
})
afterAll(() => jest.useRealTimers())

it("asks the phone again only once the reader was elsewhere, such as in the phone's settings", async () => {
  getId.mockResolvedValueOnce('first')
  expect([await advertisingId.getId(), await advertisingId.getId()]).toEqual(['first', 'first'])

  getId.mockResolvedValueOnce(null)
  leaveApp()
  expect(await advertisingId.getId()).toBe('00000000-0000-0000-0000-000000000000')
})

it('asks again after a failure', async () => {
  getId.mockRejectedValueOnce(new Error('No services')).mockResolvedValueOnce('second')
  await expect(advertisingId.getId()).rejects.toThrow('No services')
  await jest.advanceTimersByTimeAsync(0)
  expect(await advertisingId.getId()).toBe('second')
})

it('gives up a phone that does not answer, once for all who ask, and takes what comes late', async () => {
  let answer = (_: string) => {}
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
