import { followHistory } from './followHistory.web'

/** Opens a screen after another. */
function openTwo(goBack: () => void) {
  const listen = jest.spyOn(window, 'addEventListener').mockReturnValue()
  const open = { steps: 1 }
  const addEntries = followHistory(() => open.steps, goBack)
  const follow = listen.mock.lastCall![1] as EventListener
  addEntries()
  open.steps = 2
  addEntries()
  const reach = (backSteps: number) => follow(new PopStateEvent('popstate', { state: { backSteps } }))
  return { open, addEntries, reach }
}

beforeEach(() => jest.useFakeTimers())

afterEach(() => {
  history.replaceState(null, '')
  jest.useRealTimers()
  jest.restoreAllMocks()
})

it.each([
  ['a press leads one step back, also from what has opened in this moment', 1],
  ['a press that came while a screen opened does so, too, though it passes two entries', 0],
])('%s', (_, reached) => {
  const goBack = jest.fn()
  openTwo(goBack).reach(reached)
  expect(goBack).toHaveBeenCalledTimes(1)
})

it('no entry is added while what a press closes fades away', () => {
  const { open, addEntries, reach } = openTwo(() => setTimeout(() => (open.steps = 1), 250))
  const add = jest.spyOn(history, 'pushState')
  reach(1)
  jest.advanceTimersByTime(300)
  addEntries()
  jest.runAllTimers()
  expect(add).not.toHaveBeenCalled()
})
