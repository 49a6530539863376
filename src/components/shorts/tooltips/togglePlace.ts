import { useSyncExternalStore } from 'react'

type Place = { x: number; y: number }

/** Where the switch stands in the window: at the same place in every header that has it. */
let place: Place | undefined
const followers = new Set<() => void>()

export function noteTogglePlace(next: Place) {
  if (place?.x === next.x && place.y === next.y) return
  place = next
  followers.forEach((follower) => follower())
}

const follow = (follower: () => void) => {
  followers.add(follower)
  return () => {
    followers.delete(follower)
  }
}

export const useTogglePlace = () => useSyncExternalStore(follow, () => place)
