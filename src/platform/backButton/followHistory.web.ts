type Entry = { backSteps: number } | null

const stepsOf = (entry: unknown) => (entry as Entry)?.backSteps ?? 0

/**
 * Keeps a browser history entry for each step that the reader can go back in the app, so that Back stays in the app
 * until the last step. Returns the function to call when the number of steps may have grown.
 */
export function followHistory(countSteps: () => number, goBack: () => void): () => void {
  // After a reload, the page keeps its position in the browser history, so continue counting from there.
  let entries = stepsOf(history.state)

  /**
   * Adds missing entries. When a screen closes without the Back button, its entry stays in the history, and the next
   * screen reuses the entry.
   */
  function addEntries() {
    const steps = countSteps()
    while (entries < steps) history.pushState({ backSteps: ++entries }, '')
  }

  /** Returns to the page that was open before the app, if there is one. */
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
    // Go back a single step in the app, even if the browser has gone back two entries. This happens when the reader
    // presses Back while a screen opens.
    if (countSteps() > 0) goBack()
    else leave()
  })
  // The Back button skips entries that were added without a user gesture, so add missing entries at the next click.
  window.addEventListener('click', addEntries, { capture: true })

  return addEntries
}
