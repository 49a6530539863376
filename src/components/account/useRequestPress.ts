import { useEffect, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { hideSnackBar } from '@/components/kit/snackBar'
import { showErrorBar } from './showErrorBar'

/**
 * For a press that asks a service: until it is answered further presses do nothing, and a failure shows in the
 * snack bar until the reader tries again or leaves. Gives what to call at a press, and whether an answer is awaited.
 */
export function useRequestPress(onPress: () => unknown): [press: () => void, isWaiting: boolean] {
  const isRunning = useRef(false)
  const [isWaiting, setIsWaiting] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  useEffect(() => (hasFailed ? hideSnackBar : undefined), [hasFailed])

  const press = () => {
    if (isRunning.current) return
    const answer = onPress()
    if (!(answer instanceof Promise)) return
    isRunning.current = true
    setIsWaiting(true)
    setHasFailed(false)
    answer
      .catch(() => {
        // On a small phone, the bar would cover the form's fields above the keyboard.
        Keyboard.dismiss()
        showErrorBar()
        setHasFailed(true)
      })
      .finally(() => {
        isRunning.current = false
        setIsWaiting(false)
      })
  }
  return [press, isWaiting]
}
