type Entry = { backSteps: number } | null

const stepsOf = (entry: unknown) => (entry as Entry)?.backSteps ?? 0

/**
 * Keeps a browser history entry for each step that the reader can go back in the app. Without these entries, the
 * browser's Back button would leave the app. Call the returned function whenever a screen or dialog opens.
 */
export function followHistory(countSteps: () => number, goBack: () => void): () => void {
  // After a reload, the page keeps its position in the browser history, so continue counting from there.
  let entries = stepsOf(history.state)

  /** Adds missing entries. Reuses the entries of screens that were closed without the Back button. */
  function addEntries() {
    // Firefox's Back button skips entries without a user gesture, so first wait for a gesture on the current entry.
    if (navigator.userActivation?.hasBeenActive === false) return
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
    // Go back only one step in the app, even if the browser has skipped an entry.
    if (countSteps() > 0) goBack()
    else leave()
  })
  // The Back button skips entries that were added without a user gesture, so add missing entries at the next gesture.
  // A swipe causes no `click`, a key press no `pointerup`, and the first press inside an iframe only a `blur`.
  window.addEventListener('pointerup', addEntries, { capture: true })
  window.addEventListener('click', addEntries, { capture: true })
  window.addEventListener('blur', addEntries)

  return addEntries
}
