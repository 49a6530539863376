import { useSyncExternalStore } from 'react'
import { createEvent } from '@/lib/createEvent'

type Place = { x: number; y: number }

/** Position of the shorts toggle in the window. It is the same in every header with a toggle. */
let place: Place | undefined
const changed = createEvent()

export function noteTogglePlace(next: Place) {
  if (place?.x === next.x && place.y === next.y) return
  place = next
  changed.emit()
}

export const useTogglePlace = () => useSyncExternalStore(changed.listen, () => place)
