import { useSyncExternalStore } from 'react'
import { createEvent } from '@/lib/createEvent'

type Place = { x: number; y: number }

/** Where the switch stands in the window: at the same place in every header that has it. */
let place: Place | undefined
const changed = createEvent()

export function noteTogglePlace(next: Place) {
  if (place?.x === next.x && place.y === next.y) return
  place = next
  changed.tell()
}

export const useTogglePlace = () => useSyncExternalStore(changed.listen, () => place)
