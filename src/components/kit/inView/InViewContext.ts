import { createContext } from 'react'
import type { View } from 'react-native'

/**
 * Calls `onChange` with whether the view is in the visible area, once at the start and on each change. Returns a
 * function that stops the observation. `margin` extends the visible area above and below.
 */
export type ObserveInView = (view: View, onChange: (isInView: boolean) => void, margin?: number) => () => void

/** Provided by the scroll view or list around a component. Null if there is no scroll view that provides it. */
export const InViewContext = createContext<ObserveInView | null>(null)
