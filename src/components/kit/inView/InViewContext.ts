import { createContext } from 'react'
import type { View } from 'react-native'

/**
 * Tells `onChange` whether the view is in the visible part, and each change of that; the result ends it.
 * With a `margin` the visible part counts as that much higher, above and below.
 */
export type ObserveInView = (view: View, onChange: (isInView: boolean) => void, margin?: number) => () => void

/** How the area around a component tells what is in view; null where no area does. */
export const InViewContext = createContext<ObserveInView | null>(null)
