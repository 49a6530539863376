/*
 * Runs the retry timing against a simulated clock that counts in whole seconds. `poll` moves the
 * clock and tracks requests, and listeners record in `told` when they were notified. The module
 * under test keeps its failure counts and due time from one test to the next, so each test starts
 * 1000 seconds later, far beyond the longest pause of 60 seconds.
 */
import { retryEvents } from './retryEvents'

let second = 0
const told: number[] = []

beforeEach(() => {
  second += 1000
  told.length = 0
  jest.spyOn(performance, 'now').mockImplementation(() => second * 1000)
})

/** Simulates a poll every 5 seconds that gets a response or fails. */
function poll(seconds: number, isAnswered: boolean) {
  for (const end = second + seconds; second < end; second += 5) retryEvents.trackRequest(isAnswered, '/live')
}

it('retries a failed request soon, then less and less often, while other requests succeed', () => {
  const stopListening = retryEvents.listen(() => {
    told.push(second)
    retryEvents.trackRequest(false, `/guide?now=${second}`)
  })
  poll(10, true)
  const failedAt = second
  retryEvents.trackRequest(false, `/guide?now=${second}`)
  poll(180, true)
  // The listener fails again inside each notification, so the pauses of 5, 15, 60 and 60 seconds
  // add up to 5, 20, 80 and 140.
  expect(told.map((at) => at - failedAt)).toEqual([0, 5, 20, 80, 140])
  stopListening()
})

it('retries less and less often while a poll keeps failing', () => {
  const stopListening = retryEvents.listen(() => told.push(second))
  const startedAt = second
  for (let tries = 0; tries < 18; tries++) {
    poll(10, false)
    retryEvents.trackRequest(true, '/alerts')
  }
  expect(told.map((at) => at - startedAt)).toEqual([10, 30, 90, 150])
  poll(5, true)
  stopListening()
})

it('notifies immediately each time the whole network returns', () => {
  const stopListening = retryEvents.listen(() => told.push(second))
  const returns = [15, 5, 5].map((seconds) => {
    poll(seconds, false)
    const returnedAt = second
    poll(10, true)
    return returnedAt
  })
  expect(told).toEqual(returns)
  stopListening()
})
