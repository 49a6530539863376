/*
 * Tests the ad id of the installation, the check for limited ad tracking, and the update of the ad
 * identity, against the key-value store on jsdom's `localStorage`.
 */
import { LocalStorageWrapper } from '@/platform/keyValueStore'
import { fetchPpid, isAdTrackingEnabled, UID2Client, updateUID } from '.'

// jsdom can't create UUIDs.
jest.mock('expo-crypto', () => ({ randomUUID: () => String(Math.random()) }))

beforeEach(() => localStorage.clear())

it('creates one id for concurrent calls, and keeps it', async () => {
  // The mocked `randomUUID` gives a different value on each call, so one distinct id proves that
  // the calls share a single stored record.
  const ids = await Promise.all([fetchPpid(), fetchPpid(), fetchPpid()])
  expect(new Set([...ids, await fetchPpid()]).size).toBe(1)
  expect(await LocalStorageWrapper.get('ppid')).toEqual({ ppid: ids[0], version: 1 })
})

it.each([
  ['00000000-0000-0000-0000-000000000000', false],
  ['5f0d7c1e-3b52-4c8a-9a64-d1e80b7f2c36', true],
  ['', true],
])('with the advertising id %p, ad tracking is enabled: %p', (id, isAllowed) => {
  expect(isAdTrackingEnabled(id)).toBe(isAllowed)
})

it('does not reject when the ad identity service fails', async () => {
  // `updateUID` swallows this rejection, so its promise still resolves.
  jest.spyOn(UID2Client, 'generateIdentity').mockRejectedValue(new Error('No service'))
  await expect(updateUID('robin.hale@reader.example')).resolves.toBeUndefined()
})
