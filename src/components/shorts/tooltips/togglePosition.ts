import { useSyncExternalStore } from 'react'
import { createEvent } from '@/lib/createEvent'

type Position = { x: number; y: number }

/** Position of the shorts toggle in the window. It is the same in every header with a toggle. */
let position: Position | undefined
const changed = createEvent()

export function setTogglePosition(next: Position) {
  if (position?.x === next.x && position.y === next.y) return
  position = next
  changed.emit()
}

export const useTogglePosition = () => useSyncExternalStore(changed.listen, () => position)
