/*
 * Tests the local services over real HTTP, as a client sees them. One server runs for all tests,
 * and a reset comes before each of them. Requests under `/services/` name the outside host that
 * they are meant for, while requests under `/control/` set faults and flags or read the list of
 * received requests.
 */
import { once } from 'node:events'
import { request } from 'node:http'
import { constructDomainName } from '@/config'
import { stations } from '../stations'
import { startLocalServices, type LocalServices } from './server'

type Teaser = { uuid: string; storyUuid: string; title: string; url: string }

let server: LocalServices

beforeAll(async () => {
  // Port 0 selects a free port, so the tests can run beside another server. They take the address
  // from `server.url`.
  server = await startLocalServices({ port: 0 })
})
// Returns the promise, so a test starts only after the reset is done.
beforeEach(() => control('POST', 'reset'))
afterAll(() => server.close())

const get = async (path: string) =>
  (await fetch(`${server.url}/services/content.brakmont.example${path}`)).json()

/**
 * Without a `body` argument, the body stays undefined. `fetch` rejects a GET request that has one.
 */
const control = async (method: string, path: string, body?: unknown) =>
  (
    await fetch(`${server.url}/control/${path}`, {
      method,
      body: body && JSON.stringify(body),
    } as RequestInit)
  ).json()

/**
 * The first page arrives in groups, later ones as a flat list. Both helpers return a flat list, so
 * the results can be joined.
 */
const firstPage = async (path: string): Promise<Teaser[]> =>
  (await get(`/teaserdata/kpal${path}`)).flatMap((group: { teasers: Teaser[] }) => group.teasers)

const laterPage = async (path: string, offset: number): Promise<Teaser[]> =>
  (await get(`/moreteaserdata/kpal?section=www.example.com${path}&limit=18&offset=${offset}`)).data

describe('section teasers', () => {
  it.each(['/', '/news/local', '/news/nation-world', '/sports', '/news/entertainment'])(
    'the pages of %s contain each story once, and the last page is empty',
    async (path) => {
      const teasers = await firstPage(path === '/' ? '/?size=4' : path)
      // The offset counts teasers, not pages: after a first page of 30 and a next one of 18, it is
      // 48. Only an empty page ends the loop.
      for (let page = await laterPage(path, teasers.length); page.length > 0;) {
        teasers.push(...page)
        page = await laterPage(path, teasers.length)
      }
      // A story that appears on two pages makes the set smaller than the list.
      expect(new Set(teasers.map(({ uuid }) => uuid)).size).toBe(teasers.length)
      expect(teasers.length).toBeGreaterThanOrEqual(60)
      expect(teasers.filter(({ title }) => /[{}]/.test(title))).toEqual([])
    },
  )

  it('returns each listed story by its id and by the last part of its URL', async () => {
    for (const { storyUuid, url } of await firstPage('/news/local')) {
      const [byId] = (await get(`/story/${storyUuid}`)).data
      const [bySlug] = (await get(`/story/${url.split('/').pop()}`)).data
      expect(byId.uuid).toBe(storyUuid)
      expect(bySlug.uuid).toBe(storyUuid)
      // The app can build a story's address from these two parts, so together they must equal the
      // teaser's URL.
      expect(byId.primaryTarget.sections[0].navigationPath + byId.canonicalUrl).toBe(url)
    }
  })
})

it.each(Object.keys(stations))('serves accounts, schedule and weather for the app of %s', async (name) => {
  const { siteSlug = '', stationUUID, propertyConfig } = stations[name]!.config
  // The server selects a service by the bare host name, so the scheme has to go.
  const site = constructDomainName(siteSlug).replace('https://', '')
  const statusOf = async (path: string) => (await fetch(`${server.url}/services/${path}`)).status
  // Without a login, 401 shows that the profile service answered. A host missing from the server's
  // table would get the "not found" response.
  expect(await statusOf(`profile.${site}/api/auth0/findAccountById`)).toBe(401)
  expect(await statusOf(`${site}/api/rest/audience/epg/${stationUUID}`)).toBe(200)

  const { zip, city } = propertyConfig.location
  const [weather] = (await get(`/weather/zipcode/${zip}`)).data
  expect(weather.forecast).toMatchObject({ city, stateAbbreviation: expect.stringMatching(/^[A-Z]{2}$/) })
})

it('finds stories that contain all words of a search, and none for nonsense', async () => {
  const { data, total } = await get('/search/kpal?find=ferry%20island')
  expect(total).toBeGreaterThan(0)
  // The stem "ferr" matches both "ferry" and "ferries", and the words may come in either order.
  for (const { title, summary } of data) expect(`${title} ${summary}`).toMatch(/ferr.*island|island.*ferr/i)
  expect((await get('/search/kpal?find=xyzzy')).data).toEqual([])
})

it('a fault affects only the requested number of requests', async () => {
  await control('POST', 'faults', { path: '/search/', status: 503, times: 1 })
  // A dropped request gets no status at all: the server closes the connection, which Node reports
  // as "socket hang up".
  await control('POST', 'faults', { path: 'videostatus/[A-Z]+$', drop: true, times: 1 })
  const address = `${server.url}/services/content.brakmont.example`

  expect((await fetch(`${address}/search/kpal?find=a`)).status).toBe(503)
  expect((await fetch(`${address}/search/kpal?find=a`)).status).toBe(200)
  // Sent with Node's `request`: the `fetch` of jsdom would print an error, because the request gets no response.
  const dropped = request(`${address}/videostatus/KPAL`).end()
  await expect(once(dropped, 'response')).rejects.toThrow('socket hang up')
  // The fault was used up by the dropped request, so the same path works again.
  expect((await get('/videostatus/KPAL')).liveStatus).toBe(true)
})

it('sends a changed flag to a waiting client at once', async () => {
  const flags = `${server.url}/services/flags.brakmont.example`
  const { version } = await (await fetch(`${flags}/evaluate`, { method: 'POST', body: '{}' })).json()
  // Not awaited here, because the request should stay open until the flags change in the next
  // step. Passing `version` tells the service which flags the client already has.
  const change = fetch(`${flags}/changes?since=${version}`).then((answer) => answer.json())
  // Null removes a flag from the answer, while false is sent as a value.
  await control('POST', 'flags', { ffNewStoriesButton: false, ffEnableBookmarking: null })

  const served = await change
  expect(served.version).not.toBe(version)
  expect(served.flags).toMatchObject({ ffNewStoriesButton: false })
  expect(served.flags).not.toHaveProperty('ffEnableBookmarking')
})

it('lists the requests that it received', async () => {
  await get('/search/kpal?find=orca')
  // `toMatchObject` compares the length of arrays, too. The single entry therefore also shows that
  // the searches of earlier tests are gone from the list.
  expect(await control('GET', 'requests?path=/search/')).toMatchObject([
    { method: 'GET', host: 'content.brakmont.example', path: '/search/kpal', query: { find: 'orca' } },
  ])
})
