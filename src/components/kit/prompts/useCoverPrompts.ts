import { useEffect } from 'react'
import { coverPrompts, holdPromptsBack } from './turns'

/** For what lies over the screen: no prompt shows meanwhile. */
export function useCoverPrompts(isOpen = true) {
  useEffect(() => (isOpen ? coverPrompts() : undefined), [isOpen])
}

/** For what may come over the screen at any moment: no prompt comes meanwhile, and one that shows stays until then. */
export function useHoldPromptsBack(isAwaited: boolean) {
  useEffect(() => (isAwaited ? holdPromptsBack() : undefined), [isAwaited])
}
