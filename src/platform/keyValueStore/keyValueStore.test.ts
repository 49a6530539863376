/*
 * Tests the JSON storage through its public calls. Here AsyncStorage is backed by `localStorage`,
 * so the tests can clear it and plant broken text directly.
 */
import { LocalStorageWrapper } from '.'

beforeEach(() => localStorage.clear())

it.each([['text'], [''], [7], [false], [null], [{ a: [1, 'b'] }]])(
  'returns %p as it was stored',
  async (value) => {
    await LocalStorageWrapper.set({ key: value })
    expect(await LocalStorageWrapper.get('key')).toEqual(value)
  },
)

it('returns null for invalid JSON', async () => {
  localStorage.setItem('key', '{half')
  expect(await LocalStorageWrapper.get('key')).toBeNull()
})

it('keeps all concurrent updates, even after one of them fails', async () => {
  const add = (item: string) =>
    LocalStorageWrapper.update<string[]>('list', (stored) => [...(stored ?? []), item])
  // Throws inside the queue between 'a' and 'b'. Its rejection must reach only its own caller, and
  // the updates behind it must still run.
  const failing = LocalStorageWrapper.update('list', () => {
    throw new Error('The update failed')
  })

  const results = await Promise.allSettled([add('a'), failing, add('b'), add('c')])

  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'fulfilled'])
  // Unqueued updates would all read the same old list, and the last write would win.
  expect(await LocalStorageWrapper.get('list')).toEqual(['a', 'b', 'c'])
})
