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

it('gives up a phone that does not answer, once for all who ask', async () => {
  getId.mockReset().mockReturnValue(new Promise(() => {}))
  const first = expect(advertisingId.getId()).rejects.toThrow()
  await jest.advanceTimersByTimeAsync(3000)
  await first
  await expect(advertisingId.getId()).rejects.toThrow()
  expect(getId).toHaveBeenCalledTimes(1)
})
