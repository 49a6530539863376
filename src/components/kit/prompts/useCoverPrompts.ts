import { useEffect } from 'react'
import { coverPrompts } from './turns'

/** For what lies over the screen: no prompt shows meanwhile. */
export function useCoverPrompts(isOpen = true) {
  useEffect(() => (isOpen ? coverPrompts() : undefined), [isOpen])
}
