import { useLayoutEffect, useRef } from 'react'
import { View, type ViewProps } from 'react-native'

type CoveredProps = ViewProps & { isCovered: boolean }

export function Covered({ isCovered, ...view }: CoveredProps) {
  const box = useRef<View>(null)
  useLayoutEffect(() => {
    const element = box.current as unknown as HTMLElement
    element.inert = isCovered
    element.ariaHidden = isCovered ? 'true' : null
    // Unlike other elements, a focused iframe keeps receiving key presses when it becomes inert.
    const focused = document.activeElement
    if (isCovered && focused instanceof HTMLIFrameElement && element.contains(focused)) focused.blur()
  }, [isCovered])
  return <View {...view} ref={box} />
}
