import { useEffect } from 'react'
import { hidePrompts, blockNewPrompts } from './promptQueue'

/** For a component that covers the screen, such as a dialog. Hides all prompts while `isOpen` is true. */
export function useHidePrompts(isOpen = true) {
  useEffect(() => (isOpen ? hidePrompts() : undefined), [isOpen])
}

/**
 * For a component that may cover the screen at any moment. While `isAwaited` is true, no new prompt appears, but a
 * visible prompt stays.
 */
export function useBlockNewPrompts(isAwaited: boolean) {
  useEffect(() => (isAwaited ? blockNewPrompts() : undefined), [isAwaited])
}
