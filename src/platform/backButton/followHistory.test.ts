/*
 * Tests `followHistory` with a mocked `addEventListener`: the tests pass events to the collected
 * listeners themselves, instead of pressing a real Back button.
 */
import { followHistory } from './followHistory.web'

/** Opens two screens, one after the other. Each back press closes one of them. */
function openTwo() {
  const listen = jest.spyOn(window, 'addEventListener').mockReturnValue()
  const open = { steps: 1 }
  const addEntries = followHistory(
    () => open.steps,
    () => open.steps--,
  )
  const hear = (event: Event) =>
    listen.mock.calls
      .filter(([type]) => type === event.type)
      .forEach(([, listener]) => (listener as EventListener)(event))
  addEntries()
  open.steps = 2
  addEntries()
  const reach = (backSteps: number) => hear(new PopStateEvent('popstate', { state: { backSteps } }))
  return { open, reach, hear }
}

afterEach(() => {
  // `followHistory` starts counting at the current entry's `backSteps`, so a leftover state would
  // shift the next test.
  history.replaceState(null, '')
  jest.restoreAllMocks()
})

it.each([
  ['a back press closes one screen, even if that screen has only just opened', 1],
  ['a back press while a screen opens closes only one screen, even if the browser goes back two entries', 0],
])('%s', (_, reached) => {
  const { open, reach } = openTwo()
  // The browser was at entry 2. Reaching 1 is a normal press and reaching 0 skips an entry, but
  // `steps` drops from 2 to 1 in both cases.
  reach(reached)
  expect(open.steps).toBe(1)
})

it.each([
  ['click', 'click'],
  ['press inside an iframe', 'blur'],
])('adds a skipped entry again at the next %s, because the browser would ignore it before', (_, type) => {
  const { reach, hear } = openTwo()
  const add = jest.spyOn(history, 'pushState')
  // Leaves one open step without an entry, which the next gesture must add.
  reach(0)
  expect(add).not.toHaveBeenCalled()
  hear(new Event(type))
  expect(add.mock.calls).toEqual([[{ backSteps: 1 }, '']])
})
