import { useEffect, useState } from 'react'
import { hideSnackBar } from '@/components/kit/snackBar'
import { showErrorBar } from './showErrorBar'

/** For what can be tried again: gives what shows the error bar, and what takes it away. It also goes with the screen. */
export function useErrorBar() {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => (isShown ? hideSnackBar : undefined), [isShown])

  return {
    show() {
      showErrorBar()
      setIsShown(true)
    },
    hide: () => setIsShown(false),
  }
}
