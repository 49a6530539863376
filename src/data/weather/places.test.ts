import { store } from '../store'
import {
  clearAutoCompleteCityList,
  fetchAutocompleteCityList,
  fetchWeatherDataFromZipCode,
  selectAutocompleteCityList,
} from '.'

const SERVICE = 'https://places.test'

/** The running searches by their text; the test answers them. */
const answers: Record<string, () => void> = {}
const shown = () => selectAutocompleteCityList(store.getState())?.payload?.map(({ title }) => title)

/** Each search is sent a moment after the one before it. */
function search(text: string) {
  jest.advanceTimersByTime(1)
  return store.dispatch(fetchAutocompleteCityList(SERVICE, text, 'example'))
}

beforeEach(() => {
  jest.useFakeTimers()
  global.fetch = jest.fn((url) => {
    const text = new URL(String(url)).searchParams.get('text') ?? 'weather'
    const forecast = { city: 'Port', stateAbbreviation: 'WA', current: { tempF: 60 } }
    const body = JSON.stringify({ results: [{ title: text, zip: '1' }, {}], data: [{ forecast }] })
    return new Promise<Response>((resolve) => {
      answers[text] = () => resolve(new Response(body))
    })
  }) as typeof fetch
})
afterEach(() => jest.useRealTimers())

it('shows the places of the latest search, whichever answer comes last', async () => {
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

it('takes a search for a zip code as old as its beginning', async () => {
  const zipCode = store.dispatch(fetchWeatherDataFromZipCode(SERVICE, '98606', 'example'))
  await jest.advanceTimersByTimeAsync(1)
  const city = search('Tarrow')
  answers.Tarrow!()
  await city
  answers.weather!()
  await jest.advanceTimersByTimeAsync(1)
  answers['Port WA']!()
  await zipCode
  expect(shown()).toEqual(['Tarrow'])
})

it('knows no place for a zip code without weather, and passes any other failure on', async () => {
  await Promise.all([search('Port'), answers.Port!()])
  const answerWith = (status: number) => {
    global.fetch = async () => new Response('', { status })
    jest.advanceTimersByTime(1)
    return store.dispatch(fetchWeatherDataFromZipCode(SERVICE, '00000', 'example'))
  }
  await expect(answerWith(500)).rejects.toThrow()
  expect(shown()).toEqual(['Port'])
  await answerWith(404)
  expect(shown()).toEqual([])
})
