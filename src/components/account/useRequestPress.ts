import { useRef, useState } from 'react'
import { showErrorBar } from './showErrorBar'

/**
 * For a press that asks a service: until it is answered further presses do nothing, and a failure shows in the
 * snack bar. Gives what to call at a press, and whether an answer is awaited.
 */
export function useRequestPress(onPress: () => unknown): [press: () => void, isWaiting: boolean] {
  const isRunning = useRef(false)
  const [isWaiting, setIsWaiting] = useState(false)

  const press = () => {
    if (isRunning.current) return
    const answer = onPress()
    if (!(answer instanceof Promise)) return
    isRunning.current = true
    setIsWaiting(true)
    answer.catch(showErrorBar).finally(() => {
      isRunning.current = false
      setIsWaiting(false)
    })
  }
  return [press, isWaiting]
}
