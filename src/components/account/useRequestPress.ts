import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { useErrorBar } from './useErrorBar'

/**
 * For a press that asks a service: until it is answered further presses do nothing, and a failure shows in the
 * snack bar until the reader tries again or leaves. Gives what to call at a press, and whether an answer is awaited.
 */
export function useRequestPress(onPress: () => unknown): [press: () => void, isWaiting: boolean] {
  const isRunning = useRef(false)
  const [isWaiting, setIsWaiting] = useState(false)
  const errorBar = useErrorBar()

  const press = () => {
    if (isRunning.current) return
    const answer = onPress()
    if (!(answer instanceof Promise)) return
    isRunning.current = true
    setIsWaiting(true)
    errorBar.hide()
    answer
      .catch(() => {
        // On a small phone, the bar would cover the form's fields above the keyboard.
        Keyboard.dismiss()
        errorBar.show()
      })
      .finally(() => {
        isRunning.current = false
        setIsWaiting(false)
      })
  }
  return [press, isWaiting]
}
