import { useEffect } from 'react'
import { hidePrompts, blockNewPrompts } from './promptQueue'

/** For anything that covers the screen. Hides all prompts while it is open. */
export function useHidePrompts(isOpen = true) {
  useEffect(() => (isOpen ? hidePrompts() : undefined), [isOpen])
}

/** For anything that may cover the screen at any moment. Prevents new prompts until then. A visible prompt stays. */
export function useBlockNewPrompts(isAwaited: boolean) {
  useEffect(() => (isAwaited ? blockNewPrompts() : undefined), [isAwaited])
}
