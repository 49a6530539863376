import { useEffect } from 'react'
import { coverPrompts, holdPromptsBack } from './turns'

/** For anything that covers the screen. Hides all prompts while it is open. */
export function useCoverPrompts(isOpen = true) {
  useEffect(() => (isOpen ? coverPrompts() : undefined), [isOpen])
}

/** For anything that may cover the screen at any moment. Prevents new prompts until then. A visible prompt stays. */
export function useHoldPromptsBack(isAwaited: boolean) {
  useEffect(() => (isAwaited ? holdPromptsBack() : undefined), [isAwaited])
}
