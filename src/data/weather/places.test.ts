import { store } from '../store'
import { clearAutoCompleteCityList, fetchAutocompleteCityList, selectAutocompleteCityList } from '.'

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
    const text = new URL(String(url)).searchParams.get('text')!
    const body = JSON.stringify({ results: [{ title: text, zip: '1' }] })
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
