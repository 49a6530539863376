import { useRef, useState } from 'react'
import { useErrorBar } from '@/components/account'
import { createQueue } from '@/lib/createQueue'

/**
 * For a switch whose value is saved asynchronously. The switch moves at once, and returns to the saved value if saving
 * fails. The values of quick taps are saved one after another.
 */
export function useSavedSwitch(saved: boolean, save: (value: boolean) => Promise<unknown>) {
  const [inTurn] = useState(createQueue)
  const lastTap = useRef(0)
  const [pendingValue, setPendingValue] = useState<boolean>()
  const errorBar = useErrorBar()

  const onValueChange = (value: boolean) => {
    const tap = ++lastTap.current
    setPendingValue(value)
    errorBar.hide()
    void inTurn(() => save(value))
      .catch(errorBar.show)
      .finally(() =>
        // The store reports some changes only in the next frame. Until then, `saved` still has the old value.
        requestAnimationFrame(() => {
          if (tap === lastTap.current) setPendingValue(undefined)
        }),
      )
  }
  return { value: pendingValue ?? saved, onValueChange }
}
