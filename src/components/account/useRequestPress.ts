import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { useErrorBar } from './useErrorBar'

/**
 * Press handler for a button that sends a request. Until the promise from `onPress` settles, `isWaiting` is true and
 * further presses do nothing. A failure shows in the snack bar until the reader retries or leaves the screen.
 */
export function useRequestPress(onPress: () => unknown): [press: () => void, isWaiting: boolean] {
  const isRunning = useRef(false)
  const [isWaiting, setIsWaiting] = useState(false)
  const errorBar = useErrorBar()

  const press = () => {
    if (isRunning.current) return
    const result = onPress()
    if (!(result instanceof Promise)) return
    isRunning.current = true
    setIsWaiting(true)
    errorBar.hide()
    result
      .catch(() => {
        // On a small phone, the snack bar and the keyboard together would cover the form's fields.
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
