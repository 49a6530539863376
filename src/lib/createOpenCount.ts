import { createEvent } from './createEvent'

/** Knows whether any of several things is open. */
export function createOpenCount() {
  let count = 0
  const changed = createEvent()

  function change(by: number) {
    count += by
    changed.tell()
  }

  return {
    isAny: () => count > 0,
    onChange: changed.listen,

    /** The result closes it again. */
    open() {
      change(1)
      return () => change(-1)
    },
  }
}
