import { selectWatchSections } from '@/config'
import { serveOnly } from '@/platform/flags/fakeFlags'
import { retryEvents } from '../connection/retryEvents'
import { store } from '../store'
import { getVideos, selectWatchIsLive, WatchSectionFeed, type WatchResponse } from '.'

jest.mock('@/platform/flags', () => jest.requireActual('@/platform/flags/fakeFlags'))

/** Mocked response: a page of videos, an HTTP error status, or a lost connection. */
type Answer = WatchResponse | number | 'offline'
let answers: Answer[]
let requests: URLSearchParams[]
beforeEach(() => {
  serveOnly({ watchSectionDefaultConfig: { pageSize: 3 } })
  requests = []
  global.fetch = (async (url: string) => {
    requests.push(new URL(url).searchParams)
    const answer = answers.shift()
    if (answer === 'offline') throw new TypeError('Failed to fetch')
    return typeof answer === 'number'
      ? new Response('{}', { status: answer })
      : new Response(JSON.stringify(answer))
  }) as typeof fetch
})

const videos = (videoType: number, ids: string) =>
  Array.from(ids, (uuid) => ({ uuid, videoType, videoUrl: `https://video.test/${uuid}` }))
const page = (ids: string): WatchResponse => ({ teasers: videos(3, ids) })

function open(name: string) {
  const feed = new WatchSectionFeed(
    selectWatchSections().find((section) => section.name === name)!,
    store,
  )
  const shown = () => {
    const { feed: loaded } = feed.getState()
    return (
      loaded &&
      getVideos(loaded.model)
        .map(({ uuid }) => uuid)
        .join('')
    )
  }
  const settled = () =>
    new Promise<void>((resolve) => {
      const check = () => feed.getState().running ?? resolve()
      feed.watch(check)
      check()
    })
  return { feed, shown, settled }
}

const offsets = () => requests.map((query) => query.get('offset'))

test('pages overlap, duplicates are removed, and a short page is the last', async () => {
  serveOnly({ watchSectionDefaultConfig: { pageSize: 8 } })
  const unfit = { uuid: 'u', videoType: 1, videoUrl: 'https://video.test/u' }
  const firstPage = { featured: videos(3, '*'), teasers: [unfit, ...videos(3, 'abcdefg')] }
  answers = [firstPage, page('cdefghijklmno'), page('klmnop')]
  const { feed, shown, settled } = open('Local')
  await feed.refresh()
  expect(shown()).toBe('*abcdefg')
  feed.loadNext()
  feed.loadNext()
  await settled()
  expect(shown()).toBe('*abcdefghijklmno')
  feed.loadNext()
  await settled()
  feed.loadNext()
  expect(shown()).toBe('*abcdefghijklmnop')
  expect(offsets()).toEqual(['0', '3', '11'])
  expect(requests.map((query) => query.get('size'))).toEqual(['8', '13', '13'])
  expect(feed.getState().feed?.isEndReached).toBe(true)
})

test('an open section uses changed settings at its next load', async () => {
  answers = [page('abc'), page('de')]
  const { feed, shown } = open('Local')
  await feed.refresh()
  const [local] = selectWatchSections().filter(({ name }) => name === 'Local')
  serveOnly({ watchSections: [{ ...local, pageSize: 20, videoType: [4] }] })
  await feed.refresh()
  expect([shown(), requests.map((query) => query.get('size'))]).toEqual(['', ['3', '20']])
})

test('a section ends after three pages in a row without new videos', async () => {
  answers = [page('abc'), page('abc'), page('bcd'), page('bcd'), page('bcd'), page('bcd')]
  const { feed, shown, settled } = open('Local')
  await feed.refresh()
  for (const isEnded of [false, false, false, false, true]) {
    feed.loadNext()
    await settled()
    expect(feed.getState().feed?.isEndReached).toBe(isEnded)
  }
  expect(shown()).toBe('abcd')
})

test('a retry repeats the failed load; the end of the list also retries a page lost to the network', async () => {
  answers = [page('abc'), 'offline', 'offline', 500, page('def'), 503, page('xyz')]
  const { feed, shown, settled } = open('Local')
  await feed.refresh()
  feed.loadNext()
  await settled()
  const { failure } = feed.getState()
  expect(failure).toEqual({ load: 'next', error: 'NETWORK', isGone: false })
  feed.loadNext()
  await settled()
  expect(feed.getState().failure).toBe(failure)

  feed.loadNext()
  await settled()
  expect(feed.getState().failure).toEqual({ load: 'next', error: 'SYSTEM', isGone: false })
  feed.loadNext()
  expect(requests).toHaveLength(4)
  await feed.retry()
  expect([shown(), feed.getState().failure]).toEqual(['abcdef', undefined])

  await feed.refresh()
  expect(shown()).toBe('abcdef')
  await feed.retry()
  expect(shown()).toBe('xyz')
  expect(offsets()).toEqual(['0', '1', '1', '1', '1', '0', '0'])
})

test('when the network returns, the failure disappears and missing videos load', async () => {
  answers = ['offline', 'offline', page('abc'), 'offline', 500]
  const { feed, shown, settled } = open('Local')
  const recover = () => {
    feed.reloadIfNeeded()
    return settled()
  }
  await feed.refresh()
  await recover()
  expect(feed.getState().failure?.error).toBe('NETWORK')
  await recover()
  expect([shown(), feed.getState().failure]).toEqual(['abc', undefined])

  await feed.refresh()
  await recover()
  expect(feed.getState().failure?.error).toBe('NETWORK')
  retryEvents.trackRequest(true, '/live')
  await recover()
  expect([shown(), feed.getState().failure]).toEqual(['abc', undefined])

  await feed.refresh()
  await recover()
  expect(feed.getState().failure?.error).toBe('SYSTEM')
  expect(requests).toHaveLength(5)
})

test('an old list reloads at its full length when the reader returns, a recent one does not', async () => {
  answers = [page('abc'), page('bcdefghi'), 'offline', page('uvwxyzabc'), page(''), page('uvw')]
  const { feed, shown, settled } = open('Local')
  const comeBackAfter = (minutes: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000)
    feed.reloadIfNeeded()
    return settled()
  }
  await feed.refresh()
  feed.loadNext()
  await settled()
  await comeBackAfter(5)
  expect(requests).toHaveLength(2)
  await comeBackAfter(600)
  expect(shown()).toBe('abcdefghi')
  await comeBackAfter(1)
  expect([shown(), feed.getState().failure]).toEqual(['uvwxyzabc', undefined])
  expect([requests.at(-1)?.get('size'), offsets().at(-1)]).toEqual(['9', '0'])
  feed.loadNext()
  await settled()
  expect(feed.getState().feed).toMatchObject({ isEndReached: true, isRenewal: true })
  await feed.refresh()
  expect([shown(), requests.at(-1)?.get('size')]).toEqual(['uvw', '3'])
  jest.restoreAllMocks()
})

/** Responses by the last part of a section's path, such as `sports`; all other sections get `others`. */
type ServedSections = Record<string, Answer> & { others: Answer }

function serveSections(served: ServedSections) {
  const answer = global.fetch
  global.fetch = (url, options) => {
    const name = new URL(String(url)).pathname.split('/').at(-1)!
    answers = [served[name] ?? served.others]
    return answer(url, options)
  }
}

test.each([
  ['a', undefined],
  ['', 'NETWORK'],
])(
  "What's New, with the videos %p from all sections but one, retries by itself and then has the failure %p",
  async (ids, error) => {
    serveSections({ sports: 'offline', others: page(ids) })
    const { feed, shown, settled } = open("What's New")
    const failure = () => feed.getState().failure?.error
    await feed.refresh()
    expect(failure()).toBe('NETWORK')
    feed.reloadIfNeeded()
    await settled()
    expect([shown(), failure()]).toEqual([ids, error])
    await feed.refresh()
    expect(failure()).toBe('NETWORK')
  },
)

test("What's New reports a section that fails to load in an automatic reload", async () => {
  const served: ServedSections = { sports: page('b'), others: page('a') }
  serveSections(served)
  const { feed, shown, settled } = open("What's New")
  await feed.refresh()
  expect(shown()).toBe('ab')
  served.sports = 'offline'
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31 * 60_000)
  feed.reloadIfNeeded()
  await settled()
  expect([shown(), feed.getState().failure?.error]).toEqual(['a', 'NETWORK'])
  jest.restoreAllMocks()
})

/** Opens What's New. `returnAfter(minutes)` simulates that the reader returns to the section. */
async function openWhatsNew(served: ServedSections) {
  serveSections(served)
  const { feed, shown, settled } = open("What's New")
  await feed.refresh()
  const returnAfter = async (minutes: number, change: Partial<ServedSections> = {}) => {
    Object.assign(served, change)
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000)
    feed.reloadIfNeeded()
    await settled()
    return feed.getState().failure
  }
  return { feed, shown, returnAfter }
}

test("What's New reports and retries sections that fail in an automatic reload while another is missing", async () => {
  const { shown, returnAfter } = await openWhatsNew({ sports: 'offline', others: page('a') })
  expect(await returnAfter(1)).toBeUndefined()
  const lost = await returnAfter(31, { sports: page('b'), others: 'offline' })
  expect([shown(), lost?.error]).toEqual(['b', 'NETWORK'])
  expect(await returnAfter(1, { others: page('a') })).toBeUndefined()
  expect(shown()).toBe('ab')
  jest.restoreAllMocks()
})

test("What's New reports a section that responds with an error once, until the reader refreshes", async () => {
  const { feed, shown, returnAfter } = await openWhatsNew({ sports: 500, others: page('a') })
  const { failure } = feed.getState()
  expect(failure?.error).toBe('SYSTEM')
  const asked = requests.length
  expect(await returnAfter(1)).toBe(failure)
  expect(requests).toHaveLength(asked)
  expect(await returnAfter(31)).toBe(failure)
  expect(requests).toHaveLength(2 * asked)

  expect((await returnAfter(31, { sports: 'offline', others: 'offline' }))?.error).toBe('NETWORK')
  expect(await returnAfter(1, { sports: 500, others: page('a') })).toBe(failure)

  await feed.retry()
  expect(feed.getState().failure).toEqual(failure)
  expect(feed.getState().failure).not.toBe(failure)
  expect(await returnAfter(31, { sports: page('b') })).toBeUndefined()
  expect(shown()).toBe('ab')
  jest.restoreAllMocks()
})

test("What's New still retries sections lost to the network after the service has failed", async () => {
  const { shown, returnAfter } = await openWhatsNew({ sports: 'offline', others: page('a') })
  expect((await returnAfter(1, { sports: 500, others: 500 }))?.error).toBe('SYSTEM')
  expect(await returnAfter(1, { sports: page('b'), others: page('a') })).toBeUndefined()
  expect(shown()).toBe('ab')
  jest.restoreAllMocks()
})

test("What's New retries sections lost to the network even while another responds with an error", async () => {
  const { shown, returnAfter } = await openWhatsNew({ weather: 500, sports: 'offline', others: page('a') })
  const failure = await returnAfter(1, { sports: page('b') })
  expect([shown(), failure?.error]).toEqual(['ab', 'SYSTEM'])
  jest.restoreAllMocks()
})

test.each([
  ['Local', {}, 'SYSTEM'],
  ['Local', { teasers: null }, 'SYSTEM'],
  ['Local', { teasers: [null, {}] }, undefined],
  ['Local', { teasers: videos(1, 'a') }, undefined],
  ['Live', { teasers: [] }, undefined],
  ['Local', { featured: [], teasers: null }, undefined],
])('the section %s with the response %j has the failure %p', async (section, answer, error) => {
  answers = [answer as WatchResponse]
  const { feed } = open(section)
  await feed.refresh()
  expect(feed.getState().failure?.error).toBe(error)
})

test('a poll changes the list only if the videos differ, and a failed poll changes nothing', async () => {
  const live = (ids: string): WatchResponse => ({ featured: videos(1, ids) })
  answers = [live('a'), live('a'), 500, live('ab'), live('')]
  const { feed, shown } = open('Live')
  await feed.refresh()
  const state = feed.getState()
  await feed.poll()
  expect(feed.getState().feed).toBe(state.feed)
  await feed.poll()
  expect(feed.getState()).toEqual(state)
  await feed.poll()
  expect([shown(), selectWatchIsLive(store.getState())]).toEqual(['ab', true])
  await feed.poll()
  expect([shown(), selectWatchIsLive(store.getState())]).toEqual(['', false])
  expect(requests.every((query) => query.get('featuredOnly') === 'true')).toBe(true)
})
