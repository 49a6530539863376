import { useEffect } from 'react'
import { hidePrompts, blockNewPrompts } from './promptQueue'

/** For a component that covers the screen, such as a dialog. Hides all prompts while `isOpen` is true. */
export function useHidePrompts(isOpen = true) {
  useEffect(() => (isOpen ? hidePrompts() : undefined), [isOpen])
}

/**
 * For a component that is loading and will then cover the screen. While `isAwaited` is true, no new prompt appears, but
 * a visible prompt stays.
 */
export function useBlockNewPrompts(isAwaited: boolean) {
  useEffect(() => (isAwaited ? blockNewPrompts() : undefined), [isAwaited])
}
