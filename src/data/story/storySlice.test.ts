/*
 * Runs the story requests against a real store with a fake `fetch`, and checks what the selectors
 * report before, during and after each request. Several tests keep a first response waiting while
 * a second request finishes, because the order of the answers decides what the store may keep.
 * Each test starts with a new store and an empty simulator record.
 */
import { mockStory } from '@/mocks/story'
import { simulator } from '@/platform/simulator.web'
import { createAppStore } from '../store'
import {
  fetchIntroTipShownInLocalStorage,
  fetchStory,
  saveIntroTipShownInLocalStorage,
  selectActiveStory,
  selectIsGone,
  selectIsLoading,
  selectStory,
  setActiveStory,
} from '.'

const uuid = mockStory.uuid
let store: ReturnType<typeof createAppStore>
const title = () => selectStory(store.getState(), uuid)?.title
const isLoading = () => selectIsLoading(store.getState(), uuid)
/**
 * Returns a function, so that each request gets a new `Response`. A response body can be read only
 * once.
 */
const answer =
  (body: unknown, status = 200) =>
  async () =>
    new Response(JSON.stringify(body), { status })
const fetchMock = jest.fn<Promise<Response>, []>()

beforeEach(() => {
  store = createAppStore()
  global.fetch = fetchMock as typeof fetch
  simulator.lists = {}
})

test('a loaded story stays visible while it is loaded again, even if that fails', async () => {
  // Nothing was requested yet, and that already counts as loading.
  expect([isLoading(), title()]).toEqual([true, undefined])

  fetchMock.mockImplementationOnce(answer('', 500))
  await expect(store.dispatch(fetchStory(uuid, ''))).rejects.toThrow('500')
  expect([isLoading(), title()]).toEqual([false, undefined])
  expect(simulator.lists.errors).toContainEqual(expect.objectContaining({ category: 'Story Fetch Error' }))

  fetchMock.mockImplementationOnce(answer({ data: [{ ...mockStory, pageTitle: 'Storm' }] }))
  await store.dispatch(fetchStory(uuid, ''))
  expect([isLoading(), title()]).toEqual([false, 'Storm'])

  fetchMock.mockImplementationOnce(answer('', 500))
  // Not awaited, so that the next line sees the state in the middle of the request: loading, with
  // the old story still there.
  const again = store.dispatch(fetchStory(uuid, ''))
  expect([isLoading(), title()]).toEqual([true, 'Storm'])
  await expect(again).rejects.toThrow()
  expect([isLoading(), title()]).toEqual([false, 'Storm'])
})

test('a slow response still provides the story after a newer request has failed', async () => {
  // The placeholder gives the variable its type. The promise below replaces it with its `resolve`,
  // which lets the test decide when the first response arrives.
  let answerFirst = (_: Response) => {}
  fetchMock.mockImplementationOnce(() => new Promise((resolve) => (answerFirst = resolve)))
  const first = store.dispatch(fetchStory(uuid, ''))
  fetchMock.mockImplementationOnce(answer('', 500))
  await expect(store.dispatch(fetchStory(uuid, ''))).rejects.toThrow('500')
  answerFirst(await answer({ data: [mockStory] })())
  await first
  // The failed request left no story behind, so the older response is still the best one
  // available.
  expect([isLoading(), title()]).toEqual([false, expect.any(String)])
})

// Unlike a status of 500, these two remove the story that was already loaded.
test.each([404, 410])(
  'a withdrawn story (%d) is removed, and a late response does not restore it',
  async (status) => {
    const withdrawn = () => selectIsGone(store.getState(), uuid)
    fetchMock.mockImplementationOnce(answer({ data: [mockStory] }))
    await store.dispatch(fetchStory(uuid, ''))
    let answerFirst = (_: Response) => {}
    fetchMock.mockImplementationOnce(() => new Promise((resolve) => (answerFirst = resolve)))
    // This request starts before the removal and is answered after it. Its story must be ignored,
    // or a withdrawn story would come back.
    const first = store.dispatch(fetchStory(uuid, ''))

    fetchMock.mockImplementationOnce(answer('', status))
    await expect(store.dispatch(fetchStory(uuid, ''))).rejects.toThrow()
    expect([isLoading(), title(), withdrawn()]).toEqual([false, undefined, true])
    answerFirst(await answer({ data: [mockStory] })())
    await first
    expect([isLoading(), title(), withdrawn()]).toEqual([false, undefined, true])

    // A request that starts after the removal may bring the story back, and this also clears the
    // mark that it is gone.
    fetchMock.mockImplementationOnce(answer({ data: [mockStory] }))
    await store.dispatch(fetchStory(uuid, ''))
    expect([title(), withdrawn()]).toEqual([expect.any(String), false])
  },
)

test('the active story is available after it has been loaded', async () => {
  fetchMock.mockImplementationOnce(answer({ data: [mockStory] }))
  await store.dispatch(fetchStory(uuid, ''))
  // The active uuid can name a story that was never loaded. The selector then returns undefined.
  store.dispatch(setActiveStory('unknown'))
  expect(selectActiveStory(store.getState())).toBeUndefined()
  store.dispatch(setActiveStory(uuid))
  expect(selectActiveStory(store.getState())?.uuid).toBe(uuid)
})

test('remembers that the tip about the Listen button was shown', async () => {
  // Nothing is stored yet, so this checks the fallback to false.
  expect(await fetchIntroTipShownInLocalStorage()).toBe(false)
  await saveIntroTipShownInLocalStorage(true)
  expect(await fetchIntroTipShownInLocalStorage()).toBe(true)
})
