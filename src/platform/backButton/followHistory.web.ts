type Entry = { backSteps: number } | null

const stepsOf = (entry: unknown) => (entry as Entry)?.backSteps ?? 0

/**
 * Keeps one entry of the browser's history for each step that the reader can go back in the app, so that Back
 * stays in the app for as long as there is one. Gives the function to call when their number may have changed.
 */
export function followHistory(countSteps: () => number, goBack: () => void): () => void {
  // After a reload the page stands where it stood.
  let entries = stepsOf(history.state)
  let isReturning = false
  let timer: ReturnType<typeof setTimeout> | undefined

  function match() {
    const steps = countSteps()
    if (isReturning || steps === entries) return
    if (steps < entries) {
      isReturning = true
      history.go(steps - entries)
    }
    while (entries < steps) history.pushState({ backSteps: ++entries }, '')
  }

  /** Several changes of one moment are one. */
  function matchSoon() {
    clearTimeout(timer)
    timer = setTimeout(match)
  }

  window.addEventListener('popstate', ({ state }) => {
    const reached = stepsOf(state)
    const presses = isReturning ? 0 : entries - reached
    isReturning = false
    entries = reached
    for (let press = 0; press < presses; press++) goBack()
    matchSoon()
  })

  return matchSoon
}
