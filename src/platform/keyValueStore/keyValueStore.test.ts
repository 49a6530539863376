import { LocalStorageWrapper } from '.'

beforeEach(() => localStorage.clear())

it.each([['text'], [''], [7], [false], [null], [{ a: [1, 'b'] }]])(
  'gives %p back as stored',
  async (value) => {
    await LocalStorageWrapper.set({ key: value })
    expect(await LocalStorageWrapper.get('key')).toEqual(value)
  },
)

it('counts unreadable text as nothing stored', async () => {
  localStorage.setItem('key', '{half')
  expect(await LocalStorageWrapper.get('key')).toBeNull()
})

it('keeps every one of several changes begun at once, also after one that failed', async () => {
  const add = (item: string) =>
    LocalStorageWrapper.update<string[]>('list', (stored) => [...(stored ?? []), item])
  const failing = LocalStorageWrapper.update('list', () => {
    throw new Error('no change')
  })

  const results = await Promise.allSettled([add('a'), failing, add('b'), add('c')])

  expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'fulfilled'])
  expect(await LocalStorageWrapper.get('list')).toEqual(['a', 'b', 'c'])
})
