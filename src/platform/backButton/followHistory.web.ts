type Entry = { backSteps: number } | null

const stepsOf = (entry: unknown) => (entry as Entry)?.backSteps ?? 0

/** An entry that came so shortly before the browser has gone back was not there yet when the reader pressed. */
const LONGEST_RETURN_MS = 200

/**
 * Keeps one entry of the browser's history for each step that the reader can go back in the app, so that Back
 * stays in the app for as long as there is one. `goBack` tells whether a window took the press, which leaves the
 * steps as they were. Gives the function to call when their number may have changed.
 */
export function followHistory(countSteps: () => number, goBack: () => boolean): () => void {
  // After a reload the page stands where it stood.
  let entries = stepsOf(history.state)
  let isReturning = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let earlier = { entries, until: 0 }
  const addEntry = () => history.pushState({ backSteps: ++entries }, '')

  function match() {
    const steps = countSteps()
    if (isReturning || steps === entries) return
    if (steps < entries) {
      isReturning = true
      history.go(steps - entries)
      return
    }
    earlier = { entries, until: Date.now() + LONGEST_RETURN_MS }
    while (entries < steps) addEntry()
  }

  /** The browser may pass several entries at once, as its menu of earlier pages does. */
  function countPresses(reached: number) {
    if (isReturning || reached >= entries) return 0
    const pressedAt = Date.now() < earlier.until ? earlier.entries : entries
    return Math.max(1, pressedAt - reached)
  }

  /** Several changes of one moment are one. */
  function matchSoon() {
    clearTimeout(timer)
    timer = setTimeout(match)
  }

  window.addEventListener('popstate', ({ state }) => {
    const reached = stepsOf(state)
    const presses = countPresses(reached)
    isReturning = false
    entries = reached
    // At once: the next press could come before the timer, and lead out of the app.
    for (let press = 0; press < presses; press++) if (goBack()) addEntry()
    matchSoon()
  })

  return matchSoon
}
