import { createEvent } from '@/lib/createEvent'

let count = 0
const changed = createEvent()

function change(by: number) {
  count += by
  changed.tell()
}

/** Whether something lies over the whole app. */
export const openLayers = {
  isAny: () => count > 0,
  onChange: changed.listen,
  /** The result takes it away again. */
  add() {
    change(1)
    return () => change(-1)
  },
}
