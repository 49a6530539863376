type Entry = { backSteps: number } | null

const stepsOf = (entry: unknown) => (entry as Entry)?.backSteps ?? 0

/**
 * Sees to it that the browser's history has an entry for each step that the reader can go back in the app, so that
 * Back stays in the app for as long as there is one. Gives the function to call when their number may have grown.
 */
export function followHistory(countSteps: () => number, goBack: () => void): () => void {
  // After a reload the page stands where it stood.
  let entries = stepsOf(history.state)

  /** The entry of what has closed otherwise stays, for what opens next. */
  function addEntries() {
    const steps = countSteps()
    while (entries < steps) history.pushState({ backSteps: ++entries }, '')
  }

  /** To the page before the app's, if there is one. */
  function leave() {
    if (entries > 0) history.go(-entries)
    entries = 0
    history.back()
  }

  window.addEventListener('popstate', ({ state }) => {
    const reached = stepsOf(state)
    const isPressed = reached < entries
    entries = reached
    if (!isPressed) return
    // One step, however far the browser goes: a press that comes while a screen opens passes two entries.
    if (countSteps() > 0) goBack()
    else leave()
  })
  // Back passes over what was added without a touch, so an entry that is missing waits for the next one.
  window.addEventListener('click', addEntries, { capture: true })

  return addEntries
}
