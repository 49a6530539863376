/*
 * Drives `retryMoments` with a simulated clock and a listener that records when it is told. The
 * module keeps its state between tests, so each test must remove its listener.
 */
import { retryMoments } from './retryMoments'

let second = 0
const told: number[] = []

beforeEach(() => {
  // Starts at least 1000 seconds later each time, so that the one-minute pause from an earlier
  // test is over.
  second += 1000
  told.length = 0
  jest.spyOn(performance, 'now').mockImplementation(() => second * 1000)
})

/** Lets a poll be answered, or not, every 5 seconds. */
function poll(seconds: number, isAnswered: boolean) {
  // Moves the shared clock: `poll(10, true)` reports at 0 and 5 seconds.
  for (const end = second + seconds; second < end; second += 5) retryMoments.noteRequest(isAnswered)
}

it('has what fails tried again once a minute while others are answered', () => {
  const stopListening = retryMoments.onMoment(() => {
    told.push(second)
    retryMoments.noteRequest(false)
  })
  poll(10, true)
  const failedAt = second
  retryMoments.noteRequest(false)
  poll(180, true)
  expect(told.map((at) => at - failedAt)).toEqual([0, 60, 120])
  stopListening()
})

it('tells at once that the whole network is back, however often', () => {
  const stopListening = retryMoments.onMoment(() => told.push(second))
  const returns = [1, 2, 3].map(() => {
    poll(15, false)
    const returnedAt = second
    poll(10, true)
    return returnedAt
  })
  expect(told).toEqual(returns)
  stopListening()
})
