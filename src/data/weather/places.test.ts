/*
 * Checks which search results stay in the store when responses arrive in a different order than
 * their requests. The fake `fetch` holds back each response until the test releases it through
 * `answers`. The clock is fake too, because results are ranked by the time at which their search
 * started.
 */
import { store } from '../store'
import {
  clearAutoCompleteCityList,
  fetchAutocompleteCityList,
  fetchWeatherDataFromZipCode,
  selectAutocompleteCityList,
} from '.'

const SERVICE = 'https://places.test'

/** Call `answers[text]` to respond to the search for `text`, and `answers.weather` to respond with the weather. */
const answers: Record<string, () => void> = {}
const shown = () => selectAutocompleteCityList(store.getState())?.payload?.map(({ title }) => title)

/** Starts a search 1 ms after the previous one. */
function search(text: string) {
  // Without this step, searches would start at the same time, and then the last response would
  // win.
  jest.advanceTimersByTime(1)
  return store.dispatch(fetchAutocompleteCityList(SERVICE, text, 'example'))
}

beforeEach(() => {
  jest.useFakeTimers()
  global.fetch = jest.fn((url) => {
    // The request for the weather has no `text` parameter, so its response is filed under
    // `weather`.
    const text = new URL(String(url)).searchParams.get('text') ?? 'weather'
    const forecast = { city: 'Port', stateAbbreviation: 'WA', current: { tempF: 60 } }
    // One body serves both requests: searches read `results`, the weather request reads `data`.
    // The empty second result must not be shown.
    const body = JSON.stringify({ results: [{ title: text, zip: '1' }, {}], data: [{ forecast }] })
    return new Promise<Response>((resolve) => {
      answers[text] = () => resolve(new Response(body))
    })
  }) as typeof fetch
})
afterEach(() => jest.useRealTimers())

it('shows the places of the latest search, even if an earlier one responds last', async () => {
  const [early, late] = [search('Po'), search('Port')]
  answers.Port!()
  await late
  expect(shown()).toEqual(['Port'])
  answers.Po!()
  await early
  expect(shown()).toEqual(['Port'])

  store.dispatch(clearAutoCompleteCityList())
  expect(shown()).toEqual([])
})

it('does not replace the results of the latest search when an earlier search for a zip code responds last', async () => {
  const zipCode = store.dispatch(fetchWeatherDataFromZipCode(SERVICE, '98606', 'example'))
  await jest.advanceTimersByTimeAsync(1)
  const city = search('Tarrow')
  answers.Tarrow!()
  await city
  answers.weather!()
  // Gives the weather response time to trigger the search for "Port WA", whose answer is released
  // next.
  await jest.advanceTimersByTimeAsync(1)
  // This search is sent after the one for "Tarrow" but carries the earlier start time of the zip
  // code search, so its results are dropped.
  answers['Port WA']!()
  await zipCode
  expect(shown()).toEqual(['Tarrow'])
})

// A server error says nothing about the zip code, so the old results stay. The other responses
// count as an unknown zip code and empty the list.
it.each([
  { status: 500, body: {}, left: ['Port'] },
  { status: 404, body: {}, left: [] },
  { status: 200, body: { data: [] }, left: [] },
  { status: 200, body: { data: [{}] }, left: [] },
])(
  'shows $left after a search for a zip code with the response $status $body',
  async ({ status, body, left }) => {
    await Promise.all([search('Port'), answers.Port!()])
    global.fetch = async () => new Response(JSON.stringify(body), { status })
    jest.advanceTimersByTime(1)
    await store.dispatch(fetchWeatherDataFromZipCode(SERVICE, '00000', 'example')).catch(() => {})
    expect(shown()).toEqual(left)
  },
)
