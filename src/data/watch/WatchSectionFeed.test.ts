/*
 * Runs `WatchSectionFeed` with the real store against a scripted `fetch`. Each request takes the
 * next entry of `answers` and leaves its query in `requests`, so a test can check both the visible
 * list and what was asked for. `open` creates a feed for a named section, `shown` joins the video
 * ids into a word, and `settled` waits until no load is running. The "What's New" tests choose
 * answers by path instead, because that section combines several requests.
 */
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
    // `fetch` rejects when the connection is lost but resolves for an HTTP error status, so the
    // two kinds of failure reach the client in different ways.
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
  // Gives undefined before the first successful load, but an empty string for a loaded list
  // without videos.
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
      // Loads set `running` before their first await, so a load started just before this call is
      // noticed. The direct call of `check` covers a feed that is already idle and would emit no
      // further event.
      const check = () => feed.getState().running ?? resolve()
      feed.watch(check)
      check()
    })
  return { feed, shown, settled }
}

const offsets = () => requests.map((query) => query.get('offset'))

test('pages overlap, duplicates are removed, and a short page is the last', async () => {
  serveOnly({ watchSectionDefaultConfig: { pageSize: 8 } })
  // The list leaves out this video because of its type, but it still counts for the offset. The
  // first page has 8 teasers, and the next request goes back 5 of them: offset 3, size 13. That
  // page ends at 16, so the third request starts at 11. The featured video "*" doesn't count.
  const unfit = { uuid: 'u', videoType: 1, videoUrl: 'https://video.test/u' }
  const firstPage = { featured: videos(3, '*'), teasers: [unfit, ...videos(3, 'abcdefg')] }
  answers = [firstPage, page('cdefghijklmno'), page('klmnop')]
  const { feed, shown, settled } = open('Local')
  await feed.refresh()
  expect(shown()).toBe('*abcdefg')
  feed.loadNext()
  // The second call does nothing because a load is already running, so only one request has offset
  // 3.
  feed.loadNext()
  await settled()
  expect(shown()).toBe('*abcdefghijklmno')
  feed.loadNext()
  await settled()
  // The last page had 6 videos, fewer than the page size of 8, so the end is reached and this call
  // sends no request.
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
  // The feed was created with the old section, yet the next load uses size 20 and accepts only
  // type 4. The videos "d" and "e" have type 3, so the list becomes empty.
  serveOnly({ watchSections: [{ ...local, pageSize: 20, videoType: [4] }] })
  await feed.refresh()
  expect([shown(), requests.map((query) => query.get('size'))]).toEqual(['', ['3', '20']])
})

test('a section ends after three pages in a row without new videos', async () => {
  // The second "abc" adds nothing, but the first "bcd" adds "d" and restarts the count. The three
  // pages after it add nothing, so the fifth call of `loadNext` ends the list.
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
  // The second network failure has the same error, so the state keeps the same failure object and
  // the reader doesn't get the message twice.
  expect(feed.getState().failure).toBe(failure)

  feed.loadNext()
  await settled()
  expect(feed.getState().failure).toEqual({ load: 'next', error: 'SYSTEM', isGone: false })
  // After a service error, reaching the end of the list sends no request. Only `retry` repeats the
  // page, with the same offset 1.
  feed.loadNext()
  expect(requests).toHaveLength(4)
  await feed.retry()
  expect([shown(), feed.getState().failure]).toEqual(['abcdef', undefined])

  await feed.refresh()
  expect(shown()).toBe('abcdef')
  // The failed load was a refresh this time, so the retry asks for offset 0 and replaces the list
  // instead of extending it.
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
  // Nothing has loaded yet, so the list counts as too old and each return sends a request, even
  // without a connection.
  await recover()
  expect(feed.getState().failure?.error).toBe('NETWORK')
  await recover()
  expect([shown(), feed.getState().failure]).toEqual(['abc', undefined])

  await feed.refresh()
  // The list is recent and has videos, so this sends no request. The message stays because the
  // connection isn't known to work yet.
  await recover()
  expect(feed.getState().failure?.error).toBe('NETWORK')
  // From here on, `retryEvents` reports a connection. The next return then removes the message
  // without loading anything.
  retryEvents.trackRequest(true, '/live')
  await recover()
  expect([shown(), feed.getState().failure]).toEqual(['abc', undefined])

  await feed.refresh()
  // A service error says nothing about the network, so a working connection doesn't remove it.
  await recover()
  expect(feed.getState().failure?.error).toBe('SYSTEM')
  expect(requests).toHaveLength(5)
})

test('an old list reloads at its full length when the reader returns, a recent one does not', async () => {
  answers = [page('abc'), page('bcdefghi'), 'offline', page('uvwxyzabc'), page(''), page('uvw')]
  const { feed, shown, settled } = open('Local')
  const comeBackAfter = (minutes: number) => {
    // `Date.now()` in the argument already gives the mocked time after the first call, so the
    // minutes add up: 4, then 604, then 605.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000)
    feed.reloadIfNeeded()
    return settled()
  }
  await feed.refresh()
  feed.loadNext()
  await settled()
  await comeBackAfter(4)
  expect(requests).toHaveLength(2)
  await comeBackAfter(600)
  // The failed reload keeps the old videos and doesn't renew their age, so a return only one
  // minute later tries again.
  expect(shown()).toBe('abcdefghi')
  await comeBackAfter(1)
  expect([shown(), feed.getState().failure]).toEqual(['uvwxyzabc', undefined])
  // A renewal asks for as many videos as were loaded, here 9, so the reader's place in the list
  // doesn't disappear. The refresh below goes back to the page size of 3.
  expect([requests.at(-1)?.get('size'), offsets().at(-1)]).toEqual(['9', '0'])
  feed.loadNext()
  await settled()
  expect(feed.getState().feed).toMatchObject({ isEndReached: true, isRenewal: true })
  await feed.refresh()
  expect([shown(), requests.at(-1)?.get('size')]).toEqual(['uvw', '3'])
  jest.restoreAllMocks()
})

test('if an old list fails to reload, only the failure of its next page is reported', async () => {
  answers = [page('abc'), 'offline', 'offline']
  const { feed, settled } = open('Local')
  await feed.preload()
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000)
  feed.open()
  await settled()
  // The preloaded list was complete, so the reader isn't waiting and the failed reload stays
  // silent. Reaching the end of the list then needs a page that is really missing, so that failure
  // is reported.
  expect([requests.length, feed.getState().failure]).toEqual([2, undefined])
  feed.loadNext()
  await settled()
  expect(feed.getState().failure?.error).toBe('NETWORK')
  jest.restoreAllMocks()
})

describe("What's New", () => {
  /** `outcome` contains the videos, the error and the number of requests after the load. */
  type Load = [sports: Answer, others: Answer, outcome: string]
  /** Responses of the section "Sports", and of the five other sections. */
  let served: { sports: Answer; others: Answer }
  beforeEach(() => {
    // This is the stub from the outer `beforeEach`, which runs first. It takes its answer in the
    // same synchronous step in which `answers` is set, so parallel requests can't take each
    // other's answer.
    const answer = global.fetch
    global.fetch = (url, options) => {
      answers = [new URL(String(url)).pathname.endsWith('/sports') ? served.sports : served.others]
      return answer(url, options)
    }
  })
  afterEach(() => jest.restoreAllMocks())

  /** Opens the section. `returnAfter(minutes)` simulates that the reader returns to it. */
  async function openWhatsNew([sports, others]: Load) {
    served = { sports, others }
    const { feed, shown, settled } = open("What's New")
    // `splice` also empties `requests`, so each outcome counts only the requests since the
    // previous call.
    const see = () =>
      `${shown() || 'none'}, ${feed.getState().failure?.error ?? 'ok'}, ${requests.splice(0).length}`
    const returnAfter = async (minutes: number, [sports, others]: Load) => {
      served = { sports, others }
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000)
      feed.reloadIfNeeded()
      await settled()
      return see()
    }
    await feed.refresh()
    await settled()
    return { feed, settled, see, returnAfter }
  }

  const [a, b, c, d, none] = ['a', 'b', 'c', 'd', ''].map(page) as [Answer, Answer, Answer, Answer, Answer]
  const lost = 'offline'
  // A return loads only failed or old sections. In "Sports recovers", the first load needs 7
  // requests, because Sports is tried again once the network has answered. Sports then loads on
  // the return, so 4.5 minutes later it is still recent: only the 5 others reload, and "b" stays
  // beside the new "c". The 12 requests in "all fail" are two rounds of 6 within one return. In
  // "no videos", the error remains after an automatic load because the list is empty.
  test.each<[string, Load, Load, Load]>([
    ['nothing fails', [b, a, 'ab, ok, 6'], [d, c, 'ab, ok, 0'], [d, c, 'cd, ok, 6']],
    ['Sports fails', [500, a, 'a, SYSTEM, 6'], [500, c, 'a, ok, 1'], [500, c, 'c, ok, 6']],
    ['Sports recovers', [lost, a, 'a, SYSTEM, 7'], [b, c, 'ab, ok, 1'], [d, c, 'cb, ok, 5']],
    ['some fail later', [b, a, 'ab, ok, 6'], [d, c, 'ab, ok, 0'], [d, 500, 'ad, ok, 6']],
    ['all fail later', [b, a, 'ab, ok, 6'], [d, c, 'ab, ok, 0'], [lost, lost, 'ab, ok, 6']],
    ['all fail', [lost, lost, 'none, NETWORK, 6'], [500, lost, 'none, NETWORK, 12'], [b, a, 'ab, ok, 6']],
    ['no videos', [lost, none, 'none, SYSTEM, 7'], [500, a, 'none, SYSTEM, 1'], [b, none, 'b, ok, 6']],
  ])(
    'loads at first, on a return after a minute, and five minutes later: %s',
    async (_, first, onReturn, later) => {
      const { see, returnAfter } = await openWhatsNew(first)
      expect(see()).toBe(first[2])
      expect(await returnAfter(1, onReturn)).toBe(onReturn[2])
      // This is 4.5 minutes after the return but 5.5 minutes after the opening, so sections loaded
      // at the opening are now too old.
      expect(await returnAfter(4.5, later)).toBe(later[2])
    },
  )

  test('a refresh always loads all sections. If one fails, its videos stay, and the next return retries it', async () => {
    const { feed, see, returnAfter } = await openWhatsNew([b, a, ''])
    see()
    served = { sports: 500, others: c }
    await feed.refresh()
    expect(see()).toBe('cb, SYSTEM, 6')
    // Only Sports is requested, since the others are recent. It fails again, but an automatic load
    // with videos to show reports nothing and removes the earlier message.
    expect(await returnAfter(1, [500, a, ''])).toBe('cb, ok, 1')

    served = { sports: d, others: a }
    // This automatic load requests only Sports. The refresh replaces it and loads all 6 sections,
    // which makes 7 requests, and the outcome of the first load is ignored.
    feed.reloadIfNeeded()
    await feed.refresh()
    expect(see()).toBe('ad, ok, 7')

    served = { sports: lost, others: lost }
    await feed.refresh()
    expect(see()).toBe('ad, NETWORK, 6')
    expect(await returnAfter(1, [b, c, ''])).toBe('cb, ok, 6')
  })

  test('a failed section is reported when the reader first opens the list, not before and not again', async () => {
    served = { sports: 500, others: a }
    const { feed, settled } = open("What's New")
    const errors: (string | undefined)[] = []
    // The preload hides the error because nobody is waiting. The first `open` finds an incomplete
    // list and counts as started by the reader, so it reports the error. The second is an
    // automatic load and removes it.
    for (const load of [feed.preload, feed.open, feed.open]) {
      void load()
      await settled()
      errors.push(feed.getState().failure?.error)
    }
    expect(errors).toEqual([undefined, 'SYSTEM', undefined])
  })

  test('a lost request is not reported if its retry succeeds', async () => {
    served = { sports: lost, others: a }
    const { feed, shown } = open("What's New")
    const errors = new Set<string | undefined>()
    feed.watch(() => {
      errors.add(feed.getState().failure?.error)
      // Sports gets its working answer as soon as the first round shows "a", just before the
      // second round starts. The set collects the error at every state change, so a message that
      // appeared only briefly would also be found.
      if (shown()) served.sports = b
    })
    await feed.refresh()
    expect([shown(), ...errors]).toEqual(['ab', undefined])
  })

  test('a retry removes the error at once, even during an automatic load, and reports its own failure', async () => {
    const { feed, settled, see } = await openWhatsNew([500, a, ''])
    feed.reloadIfNeeded()
    void feed.retry()
    // The 13 requests are 6 at the opening, 1 for Sports in the automatic load and 6 for the
    // retry. The error is already gone before any of the new answers arrive.
    expect(see()).toBe('a, ok, 13')
    await settled()
    expect(see()).toBe('a, SYSTEM, 0')
  })
})

// A response without usable lists is a service error, but an empty result isn't. Unfit entries,
// such as null or a video of the wrong type, are left out without a failure. For Live, counts of 0
// are enough to say that there are no videos.
test.each([
  ['Local', {}, 'SYSTEM'],
  ['Local', { teasers: null }, 'SYSTEM'],
  ['Local', { teasers: [null, {}] }, undefined],
  ['Local', { teasers: videos(1, 'a') }, undefined],
  ['Live', { teasers: [] }, undefined],
  ['Live', { featuredCount: 0, teaserCount: 0 }, undefined],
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
  // The same object proves that an equal list causes no new render.
  expect(feed.getState().feed).toBe(state.feed)
  await feed.poll()
  // The failed poll sets and clears `running`, which creates a new state object, so this compares
  // the contents and not the identity.
  expect(feed.getState()).toEqual(state)
  await feed.poll()
  expect([shown(), selectWatchIsLive(store.getState())]).toEqual(['ab', true])
  await feed.poll()
  expect([shown(), selectWatchIsLive(store.getState())]).toEqual(['', false])
  expect(requests.every((query) => query.get('featuredOnly') === 'true')).toBe(true)
})
