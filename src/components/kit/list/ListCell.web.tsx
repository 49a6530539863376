import { useImperativeHandle, useRef, type Ref } from 'react'
import { View, type ViewProps } from 'react-native'

export type ListCellProps = ViewProps & {
  /** Of what the list measures. */
  ref: Ref<{ clientWidth: number; clientHeight: number }>
  index: number
}

/** The element's size, also while it has none because another screen hides it. */
function keepSize(element: HTMLElement) {
  let [width, height] = [0, 0]
  const measure = () => {
    if (element.clientWidth > 0) [width, height] = [element.clientWidth, element.clientHeight]
  }
  return {
    get clientWidth() {
      measure()
      return width
    },
    get clientHeight() {
      measure()
      return height
    },
  }
}

/**
 * A list's `CellRendererComponent`. In a browser, a hidden list finds its items without a size, shrinks, and
 * would forget its place; with these cells it does not.
 */
export function ListCell({ ref, index: _, ...view }: ListCellProps) {
  const cell = useRef<View>(null)
  useImperativeHandle(ref, () => keepSize(cell.current as unknown as HTMLElement), [])
  return <View {...view} ref={cell} />
}
