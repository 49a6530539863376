/*
 * Runs the feed thunks against the real root reducer, while a mocked `fetch` cuts its pages from
 * the mutable array `published`. A typical test loads a first page of 18 stories, changes
 * `published` as if the site had been edited, fetches again and compares the displayed ids.
 * `beforeEach` resets the shared variables, and `open` creates a new store, so no store state
 * passes from one test to the next. After `mergeHiddenTeasers`, the displayed list still has to be
 * rebuilt, either by dispatching `setFormattedTeasers` or by a following `fetchTeasers`, which
 * does so itself.
 */
import { configureStore } from '@reduxjs/toolkit'
import { untimedChecks } from '@tests/untimedChecks'
import { addToReadHistory } from '../readHistory'
import { rootReducer } from '../rootReducer'
import {
  fetchTeasers,
  fetchTeasersInBackground,
  isDfpAd,
  isTeaser,
  mergeHiddenTeasers,
  selectError,
  selectFormattedTeasers,
  selectHiddenTeasersCount,
  selectIsEndReached,
  selectIsFetching,
  setFormattedTeasers,
  type RemoteTeaser,
} from '.'

const local = { section: '/local', path: '/news/local', title: 'Local' }
const rebuild = { sectionConfig: local }
/**
 * Without `isInit` or `isRefreshing`, `fetchTeasers` loads the next page, so these options can be
 * dispatched repeatedly to walk down the section.
 */
const nextPage = { ...local, ...rebuild, titleFallback: local.title }
const firstPage = { ...nextPage, isRefreshing: true }

/** Mocked stories of the section, newest first. */
let published: string[]
/**
 * Replacement titles by story name. They are applied when a request is answered, so a correction
 * shows up only in later responses.
 */
let corrected: Record<string, string>
let requests: string[]
let isOnline: boolean

/**
 * Both ends are included: `numbered(3, 5)` gives s3, s4 and s5.
 */
const numbered = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `s${from + index}`)

const toTeaser = (name: string) =>
  ({
    uuid: `teaser ${name}`,
    storyUuid: name,
    url: `/news/local/${name}`,
    title: corrected[name] ?? name,
  }) as RemoteTeaser

/**
 * Plays both endpoints. A first page comes as a list of groups, a later page as an object with
 * `data`. The request is recorded before the offline check, so failed requests count too, and the
 * "more" kept by `$1` tells later pages from first ones.
 */
async function answer(url: string) {
  requests.push(url.replace(/^.*?\/(more)?teaserdata\//, '$1'))
  if (!isOnline) throw new TypeError('Network request failed')
  const { searchParams } = new URL(url)
  // A first page has no `offset`, and `Number(null)` is 0, so it starts at the top and gets 18
  // stories.
  const [offset, limit] = [Number(searchParams.get('offset')), Number(searchParams.get('limit') ?? 18)]
  const teasers = published.slice(offset, offset + limit).map(toTeaser)
  return new Response(JSON.stringify(url.includes('/more') ? { data: teasers } : [{ teasers }]))
}

function open() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: (getDefaultMiddleware) => getDefaultMiddleware(untimedChecks),
  })
  const read = <Value>(selector: (state: ReturnType<typeof rootReducer>, section: string) => Value) =>
    selector(store.getState(), local.section)
  // The formatted list also holds ads, which must be dropped before story ids can be compared.
  const shown = () =>
    read(selectFormattedTeasers)
      .filter(isTeaser)
      .map(({ storyUuid }) => storyUuid)
  return { ...store, read, shown }
}

beforeEach(() => {
  published = numbered(1, 40)
  corrected = {}
  requests = []
  isOnline = true
  // Some tests replace `fetch`, so it has to be set again before each test.
  global.fetch = answer as typeof fetch
  localStorage.clear()
})

// With "breaking" on top, each story sits one place lower on the server. Offset 13 is 18 minus an
// overlap of 5, and returns s13 to s35. Offset 31 returns s31 to s40, which still adds s36 to s40.
// Offset 36 returns only known stories, and that ends the list.
it('loads all pages of a section without duplicate stories or ad positions', async () => {
  const { dispatch, read, shown } = open()
  await dispatch(fetchTeasers(firstPage))
  published.unshift('breaking')
  await dispatch(fetchTeasers(nextPage))
  await dispatch(fetchTeasers(nextPage))
  expect(read(selectIsEndReached)).toBe(false)
  await dispatch(fetchTeasers(nextPage))

  expect(requests.slice(1).map((url) => /offset=\d+/.exec(url)![0])).toEqual([
    'offset=13',
    'offset=31',
    'offset=36',
  ])
  expect(shown()).toEqual(numbered(1, 40))
  expect(read(selectIsEndReached)).toBe(true)
  const positions = read(selectFormattedTeasers)
    .filter(isDfpAd)
    .map(({ targetingInfo }) => targetingInfo.pos)
  expect(positions).toEqual(['0', '1', '2', '3', '4', '5', '6', '7', '8', '9'])

  await dispatch(fetchTeasers({ ...nextPage, isRefreshing: true }))
  // The refresh drops the later pages, because `isAtTop` defaults to true. "breaking" takes one of
  // the 18 places, so s18 is no longer shown.
  expect(shown()).toEqual(['breaking', ...numbered(1, 17)])
  expect(read(selectIsEndReached)).toBe(false)
})

// After the three removals, s19 moves from index 18 to index 15. An offset of 18 would start at
// s22 and lose s19 to s21, while offset 13 starts at s16. The removed stories stay on display, as
// no first page is loaded again.
it('skips no story when other stories are removed between two pages', async () => {
  const { dispatch, read, shown } = open()
  await dispatch(fetchTeasers(firstPage))
  published = published.filter((name) => !['s4', 's9', 's18'].includes(name))
  while (!read(selectIsEndReached)) await dispatch(fetchTeasers(nextPage))
  expect(shown()).toEqual(numbered(1, 40))
})

it('keeps the later pages when the section is opened again, or refreshed while the reader scrolls down', async () => {
  const { dispatch, shown } = open()
  await dispatch(fetchTeasers({ ...nextPage, isInit: true }))
  await dispatch(fetchTeasers(nextPage))
  expect(shown()).toEqual(numbered(1, 36))

  published = ['new1', 's1', ...numbered(3, 40)]
  // As `isAtTop` returns false, the refresh is merged instead of replacing the section. The new
  // first page ends at s18, so s19 to s36 come from the pages loaded before, and s2 disappears
  // because the new page no longer has it.
  await dispatch(fetchTeasers({ ...firstPage, isAtTop: () => false }))
  expect(shown()).toEqual(['new1', 's1', ...numbered(3, 36)])
  published.unshift('new2')
  // Both fetches use the same response, because first pages are cached for some seconds.
  await dispatch(fetchTeasersInBackground(nextPage))
  // Opening with `isInit` takes the merging branch whatever `isAtTop` says, so the later pages
  // survive. It also brings in "new2", which the background fetch had only hidden.
  await dispatch(fetchTeasers({ ...nextPage, isInit: true }))
  expect(shown()).toEqual(['new2', 'new1', 's1', ...numbered(3, 36)])
  await dispatch(fetchTeasers(nextPage))
  expect(shown()).toEqual(published)
})

// The new first page is s1 to s17 and s30. As s30 is already known from the second page, nothing
// counts as new and the page is merged at once. s18 has been pushed off the first page and must be
// kept, and s30 must not appear twice.
it('keeps all stories when a story of a later page moves to the end of the first page', async () => {
  const { dispatch, shown } = open()
  await dispatch(fetchTeasers(firstPage))
  await dispatch(fetchTeasers(nextPage))
  published = [...numbered(1, 17), 's30', ...numbered(18, 29), ...numbered(31, 40)]
  await dispatch(fetchTeasersInBackground(nextPage))
  expect(shown()).toEqual(published.slice(0, 36))
})

it('leaves no gap when new stories are shown while the next page is loading', async () => {
  published = numbered(1, 80)
  const { dispatch, read, shown } = open()
  await dispatch(fetchTeasers(firstPage))
  await dispatch(fetchTeasers(nextPage))
  published.unshift(...numbered(101, 110))
  await dispatch(fetchTeasersInBackground(nextPage))
  // The thunk runs synchronously up to its first `await`, so it has noted the old first page
  // before the merge replaces it. When the response arrives, the two differ and the page is
  // dropped; the loop below then loads what is missing.
  const page = dispatch(fetchTeasers(nextPage))
  dispatch(mergeHiddenTeasers(local.section))
  await page
  while (!read(selectIsEndReached)) await dispatch(fetchTeasers(nextPage))
  expect(shown()).toEqual(published)
})

it('reaches the end after three pages in a row without new stories', async () => {
  const { dispatch, read, shown } = open()
  await dispatch(fetchTeasers(firstPage))
  // Rewrites the query from `limit` on, so that each next page repeats s1 to s18. The URL of a
  // first page has no `limit` and stays as it is.
  global.fetch = (url) => answer(String(url).replace(/limit=.*/, 'limit=18&offset=0'))
  for (const isEnded of [false, false, true]) {
    await dispatch(fetchTeasers(nextPage))
    expect(read(selectIsEndReached)).toBe(isEnded)
  }
  expect(shown()).toEqual(numbered(1, 18))

  // A background fetch without new stories leaves the end mark alone, whereas a refresh clears it.
  await dispatch(fetchTeasersInBackground(nextPage))
  expect(read(selectIsEndReached)).toBe(true)
  await dispatch(fetchTeasers(firstPage))
  expect(read(selectIsEndReached)).toBe(false)
})

it('never sends two requests at once, even if the next page is requested as soon as the list changes', async () => {
  // On a busy machine, real timers can fire in another order.
  jest.useFakeTimers()
  const { dispatch, read, subscribe } = open()
  let running = 0
  let most = 0
  global.fetch = (async (url: string) => {
    most = Math.max(most, ++running)
    await new Promise((resolve) => setTimeout(resolve, 5))
    running -= 1
    return answer(url)
  }) as typeof fetch
  let list = read(selectFormattedTeasers)
  // Subscribers run after every dispatch, so the identity check limits the requests to real
  // changes of the list. One request is made inside the notification and three more shortly after,
  // to hit the moments before and after the fetching flag changes.
  const unsubscribe = subscribe(() => {
    if (list === read(selectFormattedTeasers)) return
    list = read(selectFormattedTeasers)
    for (const delay of [0, 0, 1]) setTimeout(() => dispatch(fetchTeasers(nextPage)), delay)
    void dispatch(fetchTeasers(nextPage))
  })

  // The second dispatch finds the section already fetching, so its `condition` cancels it.
  for (let twice = 0; twice < 2; twice++) void dispatch(fetchTeasers(firstPage))
  // Advancing by one millisecond at a time lets pending promises settle between timers. Each
  // mocked response takes 5 ms.
  while (!read(selectIsEndReached)) await jest.advanceTimersByTimeAsync(1)
  unsubscribe()
  jest.useRealTimers()
  expect(most).toBe(1)
  // A repeated URL would mean that the same page was loaded twice, even if the requests did not
  // overlap.
  expect(new Set(requests).size).toBe(requests.length)
})

it('keeps the stories when a fetch fails, and clears the error after the next success', async () => {
  const { dispatch, read, shown } = open()
  await dispatch(fetchTeasers(firstPage))
  isOnline = false
  // A dispatched thunk resolves even when it fails, so the failure has to be read from the
  // returned action.
  const result = await dispatch(fetchTeasers(nextPage))

  expect(fetchTeasers.rejected.match(result)).toBe(true)
  expect([read(selectError), read(selectIsFetching)]).toEqual(['Network request failed', false])
  expect(shown()).toEqual(numbered(1, 18))

  isOnline = true
  await dispatch(fetchTeasers(nextPage))
  expect(read(selectError)).toBeUndefined()
  expect(shown()).toEqual(numbered(1, 36))
})

describe('new stories', () => {
  // The response holds new1, new2 and s1 to s16. s17 and s18 no longer fit on it, but they must
  // stay in the list after the merge.
  it('wait until the reader asks for them, without changing the list', async () => {
    const { dispatch, read, shown } = open()
    await dispatch(fetchTeasers(firstPage))
    await dispatch(fetchTeasers(nextPage))
    const list = read(selectFormattedTeasers)

    await dispatch(fetchTeasersInBackground(nextPage))
    expect(read(selectHiddenTeasersCount)).toBe(0)
    published.unshift('new1', 'new2')
    await dispatch(fetchTeasersInBackground(nextPage))
    expect(read(selectHiddenTeasersCount)).toBe(2)
    // `toBe` compares identity: neither the earlier check without news nor the hidden stories may
    // produce a new array.
    expect(read(selectFormattedTeasers)).toBe(list)

    dispatch(mergeHiddenTeasers(local.section))
    await dispatch(setFormattedTeasers(rebuild))
    expect(shown()).toEqual(['new1', 'new2', ...numbered(1, 36)])
    expect(read(selectHiddenTeasersCount)).toBe(0)
    while (!read(selectIsEndReached)) await dispatch(fetchTeasers(nextPage))
    expect(shown()).toEqual(published)
  })

  // s2 is missing between s1 and s3, so it must go, unlike stories that were merely pushed past
  // the end of the page. In the second case the hidden count is 0, and the background fetch merges
  // the page by itself.
  it.each([
    ['are added together with corrections and removals of older stories', ['new1']],
    ['are not needed for corrections and removals to take effect', []],
  ])('%s', async (_, added) => {
    const { dispatch, read } = open()
    await dispatch(fetchTeasers(firstPage))
    await dispatch(fetchTeasers(nextPage))
    published = [...added, 's1', ...numbered(3, 40)]
    corrected.s5 = 'To the south'
    await dispatch(fetchTeasersInBackground(nextPage))
    if (added.length > 0) dispatch(mergeHiddenTeasers(local.section))
    await dispatch(setFormattedTeasers(rebuild))
    // Titles are compared instead of ids, because a correction keeps the id.
    const titles = read(selectFormattedTeasers).flatMap((item) => (isTeaser(item) ? item.title : []))
    expect(titles).toEqual([...added, 's1', 's3', 's4', 'To the south', ...numbered(6, 36)])
  })

  // The new first page is "pinned" and s101 to s117. Only "pinned" is known, and it says nothing
  // about where the old stories continue: s118 to s125 would be missing if they were kept.
  it('replace the whole section when there are more of them than the first page holds', async () => {
    const { dispatch, read, shown } = open()
    published = ['pinned', ...numbered(1, 30)]
    await dispatch(fetchTeasers(firstPage))
    await dispatch(fetchTeasers(nextPage))
    await dispatch(fetchTeasers(nextPage))
    expect(read(selectIsEndReached)).toBe(true)

    published = ['pinned', ...numbered(101, 125), ...numbered(1, 30)]
    await dispatch(fetchTeasersInBackground(nextPage))
    // This page belongs to the list before the merge, so its stories must not be appended to the
    // replaced section.
    const overtaken = dispatch(fetchTeasers(nextPage))
    dispatch(mergeHiddenTeasers(local.section))
    await overtaken
    await dispatch(setFormattedTeasers(rebuild))
    expect(shown()).toEqual(published.slice(0, 18))

    // The end had been reached before the merge. This loop loads the rest only because replacing
    // the section cleared that mark.
    while (!read(selectIsEndReached)) await dispatch(fetchTeasers(nextPage))
    expect(shown()).toEqual(published)
  })

  it('replace the whole section even if a later page already contains the last of them', async () => {
    const { dispatch, read, shown } = open()
    await dispatch(fetchTeasers(firstPage))
    published.unshift(...numbered(101, 120))
    // Offset 13 now returns s114 to s120 and s1 to s16, so s114 to s120 land below s18. The later
    // first page, s101 to s118, therefore ends with a known story, although s1 does not follow it
    // directly.
    await dispatch(fetchTeasers(nextPage))
    await dispatch(fetchTeasers(nextPage))
    await dispatch(fetchTeasersInBackground(nextPage))
    dispatch(mergeHiddenTeasers(local.section))
    while (!read(selectIsEndReached)) await dispatch(fetchTeasers(nextPage))
    expect(shown()).toEqual(published)
  })

  // The new first page is s19 and s1 to s17. s19 is not new, so the page is merged without being
  // asked for, and s18 must survive although it is no longer on that page.
  it('leave the list complete when a story of the second page moves to the top', async () => {
    const { dispatch, shown } = open()
    await dispatch(fetchTeasers(firstPage))
    await dispatch(fetchTeasers(nextPage))
    published = ['s19', ...numbered(1, 18), ...numbered(20, 36)]
    await dispatch(fetchTeasersInBackground(nextPage))
    expect(shown()).toEqual(published)
  })

  it('do not include stories of later pages', async () => {
    const { dispatch, read } = open()
    await dispatch(fetchTeasers(firstPage))
    await dispatch(fetchTeasers(nextPage))
    published = [...numbered(19, 20), ...numbered(1, 18)]
    await dispatch(fetchTeasersInBackground(nextPage))
    expect(read(selectHiddenTeasersCount)).toBe(0)
  })

  // Here "old2" must vanish, whereas other sections keep stories that are pushed off the first
  // page.
  it('replace the whole page of Top Stories, in the new order', async () => {
    const { dispatch, getState } = open()
    const top = { section: '/', path: '/', title: 'Top Stories' }
    const page = { ...top, sectionConfig: top }
    const groups = (local: string[]) => [
      { title: 'Top Stories', teasers: ['lead', 'second'].map(toTeaser) },
      { title: 'LOCAL NEWS', teasers: local.map(toTeaser) },
    ]
    const serve = (local: string[]) => {
      // Creates a response for each call, since a body can be read only once.
      global.fetch = (async () => new Response(JSON.stringify(groups(local)))) as unknown as typeof fetch
    }
    serve(['old1', 'old2'])
    await dispatch(fetchTeasers({ ...page, isInit: true }))
    serve(['new', 'old1'])
    await dispatch(fetchTeasersInBackground(page))
    dispatch(mergeHiddenTeasers('/'))
    await dispatch(setFormattedTeasers(page))
    const shown = selectFormattedTeasers(getState(), '/').filter(isTeaser)
    expect(shown.map(({ title }) => title)).toEqual(['lead', 'second', 'new', 'old1'])
  })

  it('are no longer offered after a refresh has loaded them', async () => {
    const { dispatch, read } = open()
    await dispatch(fetchTeasers(firstPage))
    published.unshift('new1')
    await dispatch(fetchTeasersInBackground(nextPage))
    await dispatch(fetchTeasers({ ...nextPage, isRefreshing: true }))
    expect(read(selectHiddenTeasersCount)).toBe(0)
  })

  // The limit is five minutes. After 4 minutes "evening" stays on offer during the check, after 6
  // it is withdrawn. Both cases end with "evening" and "morning".
  it.each([
    ['stay on offer during the next check', 4, 1],
    ['are withdrawn by the next check after five minutes, until its response arrives', 6, 0],
  ])('%s', async (_, minutes, offered) => {
    const { dispatch, read } = open()
    await dispatch(fetchTeasers(firstPage))
    published.unshift('evening')
    await dispatch(fetchTeasersInBackground(nextPage))
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000)
    published.unshift('morning')
    const check = dispatch(fetchTeasersInBackground(nextPage))
    // Read before awaiting the check: the withdrawal happens synchronously, ahead of the response.
    expect(read(selectHiddenTeasersCount)).toBe(offered)
    await check
    clock.mockRestore()
    expect(read(selectHiddenTeasersCount)).toBe(2)
  })

  // A failed or empty check puts "evening" back on offer. After a refresh it is already in the
  // list, so the count stays 0.
  it.each([
    ['fails', () => Promise.reject(new TypeError('Network request failed')), 1],
    ['finds no stories', async () => new Response('[]'), 1],
    ['fails after a refresh', () => Promise.reject(new TypeError('Network request failed')), 0],
  ])('are offered again if a check after five minutes %s', async (outcome, respond, offered) => {
    const { dispatch, read } = open()
    await dispatch(fetchTeasers(firstPage))
    published.unshift('evening')
    await dispatch(fetchTeasersInBackground(nextPage))
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000)
    global.fetch = respond as typeof fetch
    const check = dispatch(fetchTeasersInBackground(nextPage))
    global.fetch = answer as typeof fetch
    if (outcome.endsWith('refresh')) await dispatch(fetchTeasers(firstPage))
    await check
    clock.mockRestore()
    expect(read(selectHiddenTeasersCount)).toBe(offered)
  })

  it('are not taken from a response that arrives after a newer refresh', async () => {
    const { dispatch, read } = open()
    await dispatch(fetchTeasers(firstPage))
    let release = () => {}
    global.fetch = (async (url: string) => {
      // The body is built before the wait, so it lacks "new1", which is published later.
      const response = await answer(url)
      await new Promise<void>((resolve) => (release = resolve))
      return response
    }) as typeof fetch
    const check = dispatch(fetchTeasersInBackground(nextPage))
    // Gives the check time to reach the mocked `fetch`, which sets `release`.
    await new Promise((resolve) => setTimeout(resolve))

    global.fetch = answer as typeof fetch
    published.unshift('new1')
    await dispatch(fetchTeasers({ ...nextPage, isRefreshing: true }))
    release()
    await check
    expect(read(selectHiddenTeasersCount)).toBe(0)
  })

  // Without a key, "/news/local" gives "/local".
  it.each([
    ['the given section key', 'Local News', { section: 'Local News' }],
    ['the end of the path if no section key is given', '/local', {}],
  ])('are stored under %s', async (_, section, given) => {
    const { dispatch, getState } = open()
    await dispatch(fetchTeasers({ ...firstPage, section }))
    published.unshift('new1')
    await dispatch(fetchTeasersInBackground({ path: local.path, ...given }))
    expect(selectHiddenTeasersCount(getState(), section)).toBe(1)
  })

  // The section has no entry in the store, so `condition` cancels the thunk before it runs.
  it('are not requested for a section that was never opened', async () => {
    await open().dispatch(fetchTeasersInBackground({ path: local.path }))
    expect(requests).toEqual([])
  })
})

it('marks a story as read at the next rebuild, and keeps the identity of all other items', async () => {
  const { dispatch, read } = open()
  await dispatch(fetchTeasers(firstPage))
  const before = read(selectFormattedTeasers)
  await dispatch(addToReadHistory('s3'))
  await dispatch(setFormattedTeasers(rebuild))

  // Compares by position and identity, so an unchanged item that was merely rebuilt as a copy
  // would also be reported.
  const changed = read(selectFormattedTeasers).filter((item, index) => item !== before[index])
  expect(changed).toEqual([expect.objectContaining({ storyUuid: 's3', isRead: true })])
})
