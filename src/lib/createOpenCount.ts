import { createEvent } from './createEvent'

/** Tracks whether any of several items, such as dialogs, is open. */
export function createOpenCount() {
  let count = 0
  const changed = createEvent()

  function change(by: number) {
    count += by
    changed.emit()
  }

  return {
    isAny: () => count > 0,
    onChange: changed.listen,

    /** Counts an item as open. Returns the function that counts it as closed. */
    open() {
      change(1)
      return () => change(-1)
    },
  }
}
