import { useRef, useState } from 'react'
import { useErrorBar } from '@/components/account'
import { createQueue } from '@/lib/createQueue'

/**
 * For a switch whose value is kept elsewhere: it moves at once, and returns to the saved value when that could not be
 * changed. Quick taps are saved one after another.
 */
export function useSavedSwitch(saved: boolean, save: (value: boolean) => Promise<unknown>) {
  const [inTurn] = useState(createQueue)
  const lastTap = useRef(0)
  const [wanted, setWanted] = useState<boolean>()
  const errorBar = useErrorBar()

  const onValueChange = (value: boolean) => {
    const tap = ++lastTap.current
    setWanted(value)
    errorBar.hide()
    void inTurn(() => save(value))
      .catch(errorBar.show)
      .finally(() =>
        // The store tells of some changes only with the next frame: until then, the saved value is still the old one.
        requestAnimationFrame(() => {
          if (tap === lastTap.current) setWanted(undefined)
        }),
      )
  }
  return { value: wanted ?? saved, onValueChange }
}
