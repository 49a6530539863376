import { followHistory } from './followHistory.web'

const reach = (backSteps: number) =>
  window.dispatchEvent(new PopStateEvent('popstate', { state: { backSteps } }))

/** Opens a screen after another and lets the browser go back to an entry, some time after the second one. */
function openTwoAndReturn(reached: number, afterMs: number) {
  jest.useFakeTimers()
  let steps = 1
  const goBack = jest.fn(() => {
    steps--
    return false
  })
  const match = followHistory(() => steps, goBack)
  match()
  jest.advanceTimersByTime(1000)
  steps = 2
  match()
  jest.advanceTimersByTime(afterMs)
  reach(reached)
  return goBack
}

afterEach(() => {
  history.replaceState(null, '')
  jest.useRealTimers()
})

it.each([
  ['one press leads one step back', 1, 1000, 1],
  ['a jump over two entries leads two steps back', 0, 1000, 2],
  ['a press right after a screen has opened leads back from it', 1, 20, 1],
  ['a press while a screen opens leads one step back, though the browser passes its entry too', 0, 20, 1],
])('%s', (_, reached, afterMs, steps) => {
  expect(openTwoAndReturn(reached, afterMs)).toHaveBeenCalledTimes(steps)
})
