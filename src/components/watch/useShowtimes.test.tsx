/*
 * Tests when the hook requests the programme guide, by counting the calls to a fake `fetch`. Each
 * test sets `answer` before it renders the hook, then announces retry events and checks how many
 * requests followed. The pause between requests belongs to one rendered hook, so it does not carry
 * over to the next test.
 */
import { act, renderHook, waitFor } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { selectStationUUID } from '@/config'
import { retryEvents } from '@/data/connection/retryEvents'
import { store } from '@/data/store'
import { useShowtimes } from './useShowtimes'

// Replaces only the station's ID. The rest of the configuration stays real for the other modules
// that read it.
jest.mock('@/config', () => ({ ...jest.requireActual('@/config'), selectStationUUID: jest.fn() }))

const guide = {
  channel: [{ id: '8' }],
  programme: [{ channel: '8', start: '20261225180000', title: { value: 'Local News' } }],
}
let answer: () => Response
/**
 * Reads `answer` at the time of the call, so a test can change the response between requests.
 * Being async, it turns an error thrown by `answer` into a rejected promise, like a failed network
 * request.
 */
const ask = jest.fn(async () => answer())
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
const show = () => act(async () => renderHook(() => useShowtimes(true), { wrapper }))

/** When the reader returns to the app, several events can trigger a retry at almost the same time. Simulates three. */
const comeBack = () =>
  act(async () => {
    for (let told = 0; told < 3; told++) {
      retryEvents.announce()
      // The gap lets a request finish between events, so the pause after a response is tested too,
      // not just the check for a running request.
      await new Promise((resolve) => setTimeout(resolve, 10))
    }
  })

beforeEach(() => {
  jest.mocked(selectStationUUID).mockReturnValue('guide-id')
  global.fetch = ask as unknown as typeof fetch
  ask.mockClear()
})

it('requests the guide until it responds, and only once when the network returns', async () => {
  answer = () => {
    throw new TypeError('Failed to fetch')
  }
  const { result } = await show()
  expect(result.current).toEqual([])
  // Forgets the failed first request, so that the count below covers only the return of the
  // network.
  ask.mockClear()
  answer = () => new Response(JSON.stringify(guide))
  await comeBack()
  await waitFor(() => expect(result.current).toMatchObject([{ isLive: true, title: 'KPAL 8 News' }]))
  expect(ask).toHaveBeenCalledTimes(1)
})

it('sends no request for a while after the guide has responded with an error', async () => {
  answer = () => new Response('{}', { status: 500 })
  await show()
  ask.mockClear()
  // The three events take about 30 ms, well within the pause of 5000 ms after an error response.
  await comeBack()
  expect(ask).not.toHaveBeenCalled()
})

it('sends no request if the station has no guide', async () => {
  jest.mocked(selectStationUUID).mockReturnValue(undefined)
  await show()
  await comeBack()
  expect(ask).not.toHaveBeenCalled()
})
