/*
 * Drives `noteRequest` with a fake clock and compares the seconds at which listeners are called.
 * The clock is never set back, because the module remembers its latest retry across tests. Each
 * test removes its listener at the end, or it would keep writing to the shared `told` list.
 */
import { retryMoments } from './retryMoments'

let second = 0
const told: number[] = []

beforeEach(() => {
  second += 1000
  told.length = 0
  jest.spyOn(performance, 'now').mockImplementation(() => second * 1000)
})

/** Simulates a poll every 5 seconds that gets a response or fails. */
function poll(seconds: number, isAnswered: boolean) {
  for (const end = second + seconds; second < end; second += 5) retryMoments.noteRequest(isAnswered, '/live')
}

it('retries a failed request soon, then less and less often, while other requests succeed', () => {
  const stopListening = retryMoments.onMoment(() => {
    told.push(second)
    retryMoments.noteRequest(false, `/guide?now=${second}`)
  })
  poll(10, true)
  const failedAt = second
  retryMoments.noteRequest(false, `/guide?now=${second}`)
  poll(180, true)
  expect(told.map((at) => at - failedAt)).toEqual([0, 5, 20, 80, 140])
  stopListening()
})

it('retries less and less often while a poll keeps failing', () => {
  const stopListening = retryMoments.onMoment(() => told.push(second))
  const startedAt = second
  for (let tries = 0; tries < 18; tries++) {
    poll(10, false)
    retryMoments.noteRequest(true, '/alerts')
  }
  // After the retry at 10, the third failure in a row allows the next one from 10 + 15 = 25.
  // `/alerts` answers at 20 and 30, so it happens at 30. Later pauses last 60 seconds.
  expect(told.map((at) => at - startedAt)).toEqual([10, 30, 90, 150])
  poll(5, true)
  stopListening()
})

it('notifies immediately each time the whole network returns', () => {
  const stopListening = retryMoments.onMoment(() => told.push(second))
  const returns = [15, 5, 5].map((seconds) => {
    poll(seconds, false)
    const returnedAt = second
    poll(10, true)
    return returnedAt
  })
  expect(told).toEqual(returns)
  stopListening()
})
