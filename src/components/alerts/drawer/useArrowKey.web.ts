import { useEffect, useEffectEvent, type RefObject } from 'react'
import type { View } from 'react-native'

/** Calls `onNext` when the right arrow key is pressed on the button, because browsers have no accessibility actions. */
export function useArrowKey(button: RefObject<View | null>, onNext?: () => void) {
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'ArrowRight') onNext?.()
  })
  useEffect(() => {
    const element = button.current as unknown as HTMLElement
    const listener = (event: KeyboardEvent) => press(event)
    element.addEventListener('keydown', listener)
    return () => element.removeEventListener('keydown', listener)
  }, [button])
}
